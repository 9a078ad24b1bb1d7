namespace Velto;

/// <summary>How large an item is shown among models.</summary>
public enum ItemSize
{
    S,
    M,
    L,
}
