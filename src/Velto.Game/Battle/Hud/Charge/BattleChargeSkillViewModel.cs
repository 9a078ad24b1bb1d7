namespace Velto;

/// <summary>One charge skill button.</summary>
[Family(Loader = "Battle", Order = 9)]
public partial class BattleChargeSkillViewModel : ViewModel
{
    public partial int Index { get; set; }

    /// <summary>Milliseconds until it is ready.</summary>
    [Bound]
    public partial int CoolDownTime { get; set; }

    [Bound]
    public partial BattleChargeSkillSetViewModel? BattleChargeSkillSet { get; set; }

    [Command(Published = true)]
    public partial void ExecuteFireChargeSkill();
}
