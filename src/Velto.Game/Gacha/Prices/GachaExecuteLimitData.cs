namespace Velto;

/// <inheritdoc cref="IGachaExecuteLimitData"/>
public class GachaExecuteLimitData : IGachaExecuteLimitData
{
    public int Daily { get; set; }
    public int Total { get; set; }

    public GachaExecuteLimitData(IGachaExecuteLimitData? source)
    {
        if (source is null)
            return;
        Daily = source.Daily;
        Total = source.Total;
    }

    public GachaExecuteLimitData(int daily, int total)
    {
        Daily = daily;
        Total = total;
    }

    public override string ToString() => $"[GachaExecuteLimitData: Daily={Daily}, Total={Total}]";
}
