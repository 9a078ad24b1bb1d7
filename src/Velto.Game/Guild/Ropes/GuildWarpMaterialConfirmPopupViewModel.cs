namespace Velto;

/// <summary>Asks before the guild pays.</summary>
[Family(Loader = "Guild", Order = 15)]
public partial class GuildWarpMaterialConfirmPopupViewModel : GenericPopupViewModel
{
    public partial GuildWarpMaterialCellData? GuildWarpMaterial { get; set; }
}
