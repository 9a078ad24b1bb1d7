namespace Velto;

/// <summary>Tabs of the news popup.</summary>
public enum NewsTabType
{
    INFO,
    ERROR,
}
