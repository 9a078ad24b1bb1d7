namespace Velto;

/// <summary>A guild's emblem.</summary>
public interface IEmblemData
{
    string EmblemId { get; }
    string AssetId { get; }
    string Name { get; }
    EmblemType EmblemType { get; }
}
