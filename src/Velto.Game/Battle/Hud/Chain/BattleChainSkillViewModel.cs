namespace Velto;

/// <summary>The chain skill of the player's active character.</summary>
[Family(Loader = "Battle", Order = 8)]
public partial class BattleChainSkillViewModel : ViewModel
{
    [Bound]
    public partial BattleUserViewModel? MyBattleUser { get; set; }

    [Bound]
    public partial bool IsShowTutorialArrow { get; set; }

    [Bound]
    public partial bool IsOnSpecialSkillTutorial { get; set; }

    [Bound]
    public partial bool IsShowCrossTutorialRect { get; set; }

    [Command(Published = true)]
    public partial void ExecuteFireChainSkill(bool isQuick);
}
