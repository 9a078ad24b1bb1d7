namespace Pallo.Entity;

/// <summary>A room; two of one name may exist on different nodes.</summary>
public interface IReadOnlyRoom
{
    string? name { get; }
    string? node { get; }
}
