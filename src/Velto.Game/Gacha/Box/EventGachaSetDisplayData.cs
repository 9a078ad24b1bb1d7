namespace Velto;

/// <summary>A series of boxes and what is left in the current one.</summary>
public class EventGachaSetDisplayData
{
    public string EventScheduleId { get; set; } = "";
    public string EventGachaSetGroupId { get; set; } = "";
    public IUserEventGachaSetData UserEventGachaSetData { get; set; } = null!;
    public List<IUserEventGachaPrizeData> DisplayCurrentBox { get; set; } = [];
    public GachaDisplayData? GachaDisplayData { get; set; }

    public int TotalPrizesCount
    {
        get
        {
            if (DisplayCurrentBox is { } box)
                return box.Sum(static prize => prize.Total);
            var set = UserEventGachaSetData;
            Log.Error($"[gacha] Boxデータがありません. id: {set.EventGachaSetId},  CurrentBoxIndex: {set.CurrentBoxIndex}");
            return 0;
        }
    }

    public int RemainingPrizesCount => TotalPrizesCount - (DisplayCurrentBox?.Sum(static prize => prize.Current) ?? 0);

    /// <summary>The prize after which the box can be filled again.</summary>
    public IUserEventGachaPrizeData? GetTopicPrize() => DisplayCurrentBox?.Find(static prize => prize.IsResetTarget);

    public bool CanResetBox() => GetTopicPrize() is { } topic && topic.Current >= topic.Total;

    /// <summary>What reaching in costs each time.</summary>
    public IConsumptionData? GetDrawItemConsumption()
    {
        if (UserEventGachaSetData.GachaSetData.GachaList.FirstOrDefault() is not { } gacha)
        {
            Log.Error("gacha data is null.");
            return null;
        }
        var price = gacha.GachaConsumption?.Consumptions?.FirstOrDefault();
        if (price is null)
            Log.Error("consumption is null.");
        else if (price.Item is null)
            Log.Error("アイテムが設定されていません。 gachaId: " + gacha.GachaId);
        return price;
    }
}
