namespace Velto;

/// <summary>How often a draw may be made.</summary>
public class ExecuteCountLimitData
{
    public int total { get; set; }
    public int daily { get; set; }

    public ExecuteCountLimitData() { }

    public ExecuteCountLimitData(ExecuteCountLimitData? source)
    {
        if (source is null)
            return;
        total = source.total;
        daily = source.daily;
    }
}
