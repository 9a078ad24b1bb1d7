namespace Pallo.Entity;

public sealed partial class Room : IReadOnlyRoom
{
    public string? name => HasName ? Name : null;
    public string? node => HasNode ? Node : null;
}
