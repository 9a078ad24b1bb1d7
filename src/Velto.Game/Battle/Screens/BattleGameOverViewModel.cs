namespace Velto;

/// <summary>The end of a lost battle.</summary>
[Family(Loader = "Battle", Order = 6)]
public partial class BattleGameOverViewModel : ViewModel
{
    [Bound]
    public partial bool IsGameOver { get; set; }

    public partial GameOverDecisionData? DecisionData { get; set; }

    [Bound]
    public partial BattleWaveViewModel? BattleWave { get; set; }

    [Command]
    public partial void ExecuteCompleteGameOver();
}
