namespace Velto;

/// <inheritdoc cref="IQuestGroupData"/>
public class QuestGroupData : IQuestGroupData
{
    public string QuestGroupId { get; set; } = "";
    public QuestGroupType QuestGroupType { get; set; }
    public int Order { get; set; }
    public string Title { get; set; } = "";
    public string AssetId { get; set; } = "";
    public string Description { get; set; } = "";
    public IQuestGroupChildData[] Quests { get; set; } = [];
    public string CityId { get; set; } = "";

    public QuestGroupData() { }

    public QuestGroupData(IQuestGroupData? source)
    {
        if (source is null)
            return;
        QuestGroupId = source.QuestGroupId;
        QuestGroupType = source.QuestGroupType;
        Order = source.Order;
        Title = source.Title;
        AssetId = source.AssetId;
        Description = source.Description;
        Quests = [.. source.Quests?.Select(each => new QuestGroupChildData(each)) ?? []];
        CityId = source.CityId;
    }

    public override string ToString() =>
        $"[QuestGroupData: QuestGroupId={QuestGroupId}, QuestGroupType={QuestGroupType}, Order={Order}, "
        + $"Title={Title}, AssetId={AssetId}, Description={Description}, "
        + $"Quests={string.Concat(Quests?.Select(quest => quest + "\n") ?? [])}, CityId={CityId}]";
}
