namespace Velto;

/// <inheritdoc cref="IEmblemData"/>
public class EmblemData : IEmblemData
{
    public string EmblemId { get; set; } = "";
    public string AssetId { get; set; } = "";
    public string Name { get; set; } = "";
    public EmblemType EmblemType { get; set; }

    public EmblemData() { }

    public EmblemData(IEmblemData? source)
    {
        if (source is null)
            return;
        EmblemId = source.EmblemId;
        AssetId = source.AssetId;
        Name = source.Name;
        EmblemType = source.EmblemType;
    }

    public override string ToString() => $"[EmblemData: EmblemId={EmblemId}, AssetId={AssetId}, Name={Name}, EmblemType={EmblemType}]";
}
