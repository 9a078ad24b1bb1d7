namespace Velto;

/// <summary>A quest or a further group within a group.</summary>
public interface IQuestGroupChildData
{
    QuestGroupChildType Type { get; }
    string Id { get; }
}
