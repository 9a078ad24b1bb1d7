namespace Velto;

/// <summary>An emblem to choose.</summary>
public class GuildEmblemCellData
{
    public string emblemId = "";
    public string assetId = "";
    public string name = "";
    public bool isSelected;

    public GuildEmblemCellData() { }

    public GuildEmblemCellData(IEmblemData emblem)
    {
        emblemId = emblem.EmblemId;
        assetId = emblem.AssetId;
        name = emblem.Name;
    }
}
