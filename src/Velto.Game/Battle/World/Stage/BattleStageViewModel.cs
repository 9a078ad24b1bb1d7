namespace Velto;

/// <summary>The place of the battle.</summary>
[Family(Loader = "Battle", Order = 16)]
public partial class BattleStageViewModel : ViewModel
{
    public partial bool IsCreated { get; set; }

    [Bound]
    public partial string? AssetId { get; set; }

    [Command]
    public partial void ExecuteCreatedBattleStage();
}
