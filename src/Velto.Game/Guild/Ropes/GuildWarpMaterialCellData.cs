namespace Velto;

/// <summary>A warp material in a list, and whether the player can light it.</summary>
public class GuildWarpMaterialCellData : UserGuildWarpMaterialData, IGuildCellData
{
    public bool IsAvailable { get; set; }
    public bool IsActive { get; set; }
    public bool IsValid { get; set; }

    public GuildWarpMaterialCellData() { }

    public GuildWarpMaterialCellData(IUserGuildWarpMaterialData source)
        : base(source) { }
}
