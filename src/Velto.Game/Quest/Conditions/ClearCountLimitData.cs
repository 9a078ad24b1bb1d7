namespace Velto;

/// <summary>How often a quest may be cleared.</summary>
public class ClearCountLimitData
{
    public int total { get; set; }
    public int daily { get; set; }

    public ClearCountLimitData() { }

    public ClearCountLimitData(ClearCountLimitData? source)
    {
        if (source is null)
            return;
        total = source.total;
        daily = source.daily;
    }
}
