namespace Velto;

/// <summary>How large an item is shown among models.</summary>
[Spare]
public enum ItemSize
{
    S,
    M,
    L,
}
