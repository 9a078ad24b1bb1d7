namespace Velto;

/// <summary>A series of boxes and what is left in the current one.</summary>
public class EventGachaSetDisplayData
{
    public string EventScheduleId { get; set; } = "";
    public string EventGachaSetGroupId { get; set; } = "";
    public IUserEventGachaSetData UserEventGachaSetData { get; set; } = null!;
    public List<IUserEventGachaPrizeData> DisplayCurrentBox { get; set; } = [];
    public GachaDisplayData? GachaDisplayData { get; set; }

    public int TotalPrizesCount => DisplayCurrentBox?.Sum(prize => prize.Total) ?? 0;
    public int RemainingPrizesCount => TotalPrizesCount - (DisplayCurrentBox?.Sum(prize => prize.Current) ?? 0);

    /// <summary>The prize after which the box can be filled again.</summary>
    public IUserEventGachaPrizeData? GetTopicPrize() => DisplayCurrentBox?.Find(prize => prize.IsResetTarget);

    public bool CanResetBox() => GetTopicPrize() is { } topic && topic.Current >= topic.Total;

    public IConsumptionData GetDrawItemConsumption() => UserEventGachaSetData.GachaSetData.GachaList[0].GachaConsumption.Consumptions![0];
}
