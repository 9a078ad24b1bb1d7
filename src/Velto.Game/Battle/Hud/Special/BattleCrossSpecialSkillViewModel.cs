namespace Velto;

/// <summary>The special skill, alone or crossed with those of others.</summary>
[Family(Loader = "Battle", Order = 11)]
public partial class BattleCrossSpecialSkillViewModel : ViewModel
{
    [Bound]
    public partial BattlePartyViewModel? BattleParty { get; set; }

    [Bound]
    public partial BattleUserViewModel? BattleUser { get; set; }

    [Bound]
    public partial bool IsExecutableSpSkill { get; set; }

    [Bound]
    public partial ObservableList<string> FailedCrossWaitCharacters { get; }

    [Command(Published = true)]
    public partial void ExecuteSpecialSkillAttack(SpecialSkillState state);
}
