namespace Velto;

/// <inheritdoc cref="IBannerData"/>
public class BannerData : IBannerData
{
    public string BannerId { get; set; } = "";
    public string AssetId { get; set; } = "";
    public int Order { get; set; }
    public string Title { get; set; } = "";
    public string Type { get; set; } = "";
    public List<string> Display { get; set; } = [];
    public string NoticeId { get; set; } = "";
    public string QuestId { get; set; } = "";
    public string EventId { get; set; } = "";
    public string GachaId { get; set; } = "";
    public string StepGachaSetGroupId { get; set; } = "";
    public string EventScheduleId { get; set; } = "";
    public string ExchangeId { get; set; } = "";
    public string TrophyId { get; set; } = "";
    public string Url { get; set; } = "";
    public bool Discount { get; set; }

    public BannerData() { }

    public BannerData(IBannerData? source)
    {
        if (source is null)
            return;
        BannerId = source.BannerId;
        AssetId = source.AssetId;
        Order = source.Order;
        Title = source.Title;
        Type = source.Type;
        Display = source.Display;
        NoticeId = source.NoticeId;
        QuestId = source.QuestId;
        EventId = source.EventId;
        GachaId = source.GachaId;
        StepGachaSetGroupId = source.StepGachaSetGroupId;
        EventScheduleId = source.EventScheduleId;
        ExchangeId = source.ExchangeId;
        TrophyId = source.TrophyId;
        Url = source.Url;
        Discount = source.Discount;
    }
}
