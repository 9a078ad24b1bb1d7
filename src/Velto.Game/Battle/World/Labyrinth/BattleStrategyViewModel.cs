namespace Velto;

/// <summary>The way in which a labyrinth party fights by itself.</summary>
[Family(Loader = "Battle", Order = 18)]
public partial class BattleStrategyViewModel : ViewModel
{
    [Bound]
    public partial bool IsInitialized { get; set; }

    [Bound]
    public partial BattleAiTypeInfo? AiTypeInfo { get; set; }

    /// <summary>Seconds until it may be changed again.</summary>
    [Bound]
    public partial float CoolDownTime { get; set; }

    [Command]
    public partial void ExecuteChangeCurrentAiType(BattleAiType type);
}
