namespace Velto;

/// <summary>A button of the quest menu.</summary>
public interface IQuestTopButtonData
{
    string AssetId { get; }
    string Message { get; }
    int Count { get; }
    int UnlockChapter { get; }
    bool IsEnable { get; }
    string EventScheduleId { get; }
    ITermData? Time { get; }
}
