namespace Velto;

/// <inheritdoc cref="IEventGachaPrizeData"/>
public class EventGachaPrizeData : IEventGachaPrizeData
{
    public string id { get; set; } = "";
    public bool IsResetTarget { get; set; }
    public IReward? Reward { get; set; }
    public int Total { get; set; }

    public EventGachaPrizeData() { }

    public EventGachaPrizeData(IEventGachaPrizeData? source)
    {
        if (source is null)
            return;
        id = source.id;
        IsResetTarget = source.IsResetTarget;
        Reward = new Reward(source.Reward);
        Total = source.Total;
    }
}
