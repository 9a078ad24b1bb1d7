namespace Velto;

/// <summary>Smallest or largest first.</summary>
public enum SortType
{
    ASC,
    DESC,
}
