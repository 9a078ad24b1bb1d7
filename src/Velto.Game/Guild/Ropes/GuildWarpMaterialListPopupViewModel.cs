namespace Velto;

/// <summary>All that the guild can burn for a while, with its price.</summary>
[Family(Loader = "Guild", Order = 14)]
public partial class GuildWarpMaterialListPopupViewModel : GenericPopupViewModel
{
    [Bound]
    public partial List<GuildWarpMaterialCellData>? GuildWarpMaterialDataList { get; set; }

    [Command]
    public partial void ExecuteGuildActivateWarpMaterial(GuildWarpMaterialCellData arg);
}
