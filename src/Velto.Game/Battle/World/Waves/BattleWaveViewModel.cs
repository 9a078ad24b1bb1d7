namespace Velto;

/// <summary>The state that the battle scene is to present; whoever sets it waits for WaveComplete.</summary>
[Family(Loader = "Battle", Order = 12)]
public partial class BattleWaveViewModel : ViewModel
{
    [Bound]
    public partial BattleState BattleState { get; set; }

    /// <summary>Counted from 1.</summary>
    public partial int CurrentWaveNum { get; set; }

    public partial int MaxWaveNum { get; set; }

    public partial EnemyGrade EnemyGrade { get; set; }

    [Bound]
    public partial BattleResult? BattleResult { get; set; }

    [Bound]
    public partial string[]? WaveBgmId { get; set; }

    [Bound]
    public partial bool IsOnTutorial { get; set; }

    [Bound]
    public partial bool IsDisablePartyOverview { get; set; }

    [Bound]
    public partial bool IsEndTutorialBattle0 { get; set; }

    [Bound]
    public partial bool IsDisableChargeSkillSet { get; set; }

    [Bound]
    public partial InGameType InGameType { get; set; }

    [Command(Published = true)]
    public partial void ExecuteWaveComplete();
}
