namespace Velto;

/// <summary>Uses the rope of a row.</summary>
public interface IGuildWarpMaterialCellDelegate
{
    void OnActivate(GuildWarpMaterialCellData data);
}
