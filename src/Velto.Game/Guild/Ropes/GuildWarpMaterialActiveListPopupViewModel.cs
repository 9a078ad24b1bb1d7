namespace Velto;

/// <summary>What works for the guild now, and for how long.</summary>
[Family(Loader = "Guild", Order = 16)]
public partial class GuildWarpMaterialActiveListPopupViewModel : GenericPopupViewModel
{
    public partial List<GuildWarpMaterialCellData>? GuildWarpMaterialDataList { get; set; }
}
