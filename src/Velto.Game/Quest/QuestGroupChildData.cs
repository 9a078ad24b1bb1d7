namespace Velto;

/// <inheritdoc cref="IQuestGroupChildData"/>
public class QuestGroupChildData : IQuestGroupChildData
{
    public QuestGroupChildType Type { get; set; }
    public string Id { get; set; } = "";

    public QuestGroupChildData() { }

    public QuestGroupChildData(IQuestGroupChildData? source)
    {
        if (source is null)
            return;
        Type = source.Type;
        Id = source.Id;
    }

    public override string ToString() => $"[QuestGroupChildData: Type={Type}, Id={Id}]";
}
