namespace Velto;

/// <summary>One status panel of the battle, found by its identifier.</summary>
[Family(Loader = "BattleCharacter", Order = 4)]
public partial class BattleUserStatusViewModel : ViewModel
{
    [Bound]
    public partial BattleUserViewModel? BattleUser { get; set; }

    [Bound]
    public partial BattleChatViewModel? BattleChat { get; set; }

    [Bound]
    public partial BattleAutoViewModel? AutoVM { get; set; }

    [Bound]
    public partial bool IsShowTutorialKPArrow { get; set; }

    [Bound]
    public partial bool IsShowTutorialThumbArrow { get; set; }

    [Bound]
    public partial bool IsShowTutorialSpGaugeArrow { get; set; }

    [Bound]
    public partial bool IsOnChainTutorial { get; set; }

    [Command]
    public partial void ExecuteChangeCharacter(string battleCharaId);

    [Command]
    public partial void ExecuteChangeTargeting(string battleUserId);
}
