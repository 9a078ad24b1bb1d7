namespace Velto;

/// <inheritdoc cref="IGachaCount"/>
public class GachaCount : IGachaCount
{
    public int Total { get; set; }
    public int Daily { get; set; }

    public GachaCount() { }

    public GachaCount(IGachaCount? source)
    {
        if (source is null)
            return;
        Total = source.Total;
        Daily = source.Daily;
    }

    public override string ToString() => $"[GachaCount: Total={Total}, Daily={Daily}]";
}
