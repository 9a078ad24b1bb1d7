namespace Velto;

/// <summary>The clock of a quest in which time counts.</summary>
[Family(Loader = "Battle", Order = 13)]
public partial class BattleWaveTimeViewModel : ViewModel
{
    /// <summary>In ticks of 100 ns.</summary>
    [Bound]
    public partial long CurrentElapsedTime { get; set; }

    [Bound]
    public partial bool IsEnableWaveTime { get; set; }
}
