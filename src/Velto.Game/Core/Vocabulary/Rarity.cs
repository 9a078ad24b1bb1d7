namespace Velto;

/// <summary>How rare a character or weapon is.</summary>
public enum Rarity
{
    ALL,
    N,
    R,
    SR,
    SSR,
    NONE,
}
