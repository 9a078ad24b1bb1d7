namespace Velto;

/// <summary>Shelf of the present box.</summary>
public enum PresentCategory
{
    ALL,
    WEAPON,
    OTHER,
}
