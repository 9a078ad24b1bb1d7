namespace Velto;

/// <summary>A banner of the home screen and where it leads.</summary>
public interface IBannerData
{
    string BannerId { get; }
    string AssetId { get; }
    int Order { get; }
    string Title { get; }
    string Type { get; }
    List<string> Display { get; }
    string NoticeId { get; }
    string QuestId { get; }
    string EventId { get; }
    string GachaId { get; }
    string StepGachaSetGroupId { get; }
    string EventScheduleId { get; }
    string ExchangeId { get; }
    string TrophyId { get; }
    string Url { get; }
    bool Discount { get; }
}
