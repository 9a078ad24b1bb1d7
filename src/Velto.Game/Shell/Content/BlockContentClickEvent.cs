namespace Velto;

/// <summary>Keeps taps from the screens, or lets them through again.</summary>
public class BlockContentClickEvent
{
    public bool block;

    /// <summary>A block set in one's own name holds until the same owner lifts it. All others share one block, which the last request decides.</summary>
    public object? owner;
}
