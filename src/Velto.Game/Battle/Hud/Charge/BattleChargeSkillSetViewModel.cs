namespace Velto;

/// <summary>The charge skill buttons together.</summary>
[Family(Loader = "Battle", Order = 10)]
public partial class BattleChargeSkillSetViewModel : ViewModel
{
    public partial BattleUserViewModel? MyBattleUser { get; set; }

    [Bound]
    public partial bool IsShowTutorialArrow { get; set; }

    [Bound]
    public partial BattleAutoViewModel? AutoVM { get; set; }

    /// <summary>A pulse: the skill that a confused or charmed character really uses.</summary>
    [Bound]
    public partial ISkillData? ConfusionSkillData { get; set; }

    [Bound]
    public partial ObservableList<BattleChargeSkillViewModel> ChargeSkills { get; }
}
