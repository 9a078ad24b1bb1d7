namespace Velto;

/// <inheritdoc cref="IQuestTopButtonData"/>
public class QuestTopButtonData : IQuestTopButtonData
{
    public string AssetId { get; set; } = "";
    public string Message { get; set; } = "";
    public int Count { get; set; }
    public int UnlockChapter { get; set; }
    public bool IsEnable { get; set; }
    public string EventScheduleId { get; set; } = "";
    public ITermData? Time { get; set; }

    public override string ToString() =>
        $"[QuestTopButtonData: AssetId={AssetId}, Message={Message}, Count={Count}, UnlockChapter={UnlockChapter}, "
        + $"Enabled={IsEnable}, EventScheduleId={EventScheduleId}, Time={Time}]";
}
