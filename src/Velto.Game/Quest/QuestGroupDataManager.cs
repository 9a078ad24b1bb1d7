using static Velto.GameState;

namespace Velto;

/// <summary>Quests in chapters, events and stories of single characters.</summary>
public class QuestGroupDataManager : AbsCachedDictionaryDataManager<string, IQuestGroupData>
{
    ILookup<string, IQuestGroupData>? _ofCity;
    ILookup<QuestGroupType, IQuestGroupData>? _ofType;

    public QuestGroupDtoConverter Converter { get; } = new();

    /// <summary>Null when there are none.</summary>
    public List<IQuestGroupData>? GetQuestGroupListOfCity(string? cityId)
    {
        LoadCachedData();
        return cityId is not null && _ofCity!.Contains(cityId) ? [.. _ofCity[cityId]] : null;
    }

    public List<IQuestGroupData> GetQuestGroupListOfType(QuestGroupType type)
    {
        LoadCachedData();
        return [.. _ofType![type]];
    }

    public List<IQuestData> GetQuestsFromGroup(string? questGroupId, bool recursive) =>
        GetQuestsFromGroup(GetData(questGroupId), recursive);

    /// <summary>Quests of groups within the group stand where their group stands.</summary>
    public List<IQuestData> GetQuestsFromGroup(IQuestGroupData? questGroup, bool recursive)
    {
        var quests = new List<IQuestData>();
        Collect(questGroup, recursive, quests, []);
        return quests;
    }

    // A group that contains itself must not hang the game.
    void Collect(IQuestGroupData? group, bool recursive, List<IQuestData> quests, HashSet<IQuestGroupData> open)
    {
        if (group is null || !open.Add(group))
            return;
        foreach (var child in group.Quests ?? [])
            if (child.Type == QuestGroupChildType.QUEST_GROUP)
            {
                if (recursive)
                    Collect(GetData(child.Id), recursive, quests, open);
            }
            else if (Works.UserQuestDataManager.GetData(child.Id) is { } quest)
                quests.Add(quest);
        open.Remove(group);
    }

    /// <summary>Stories of characters that are open and not read yet.</summary>
    public List<IQuestData> GetCharacterQuests() =>
        [
            .. GetQuestGroupListOfType(QuestGroupType.CHARACTER)
                .SelectMany(group => GetQuestsFromGroup(group, false))
                .Where(static quest => !quest.IsClear && Works.ConditionDataManager.CheckConditionSetSatisfied(quest.ConditionSet))
                .DistinctBy(static quest => quest.QuestId),
        ];

    public List<IQuestData> GetCharacterQuestsFromGroup(string? questGroupId) =>
        GetData(questGroupId) is not { QuestGroupType: QuestGroupType.CHARACTER } group
            ? []
            : GetQuestsFromGroup(group, true)
                .FindAll(static quest => Works.ConditionDataManager.CheckConditionSetSatisfied(quest.ConditionSet));

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnQuestGroupMasterChanged += ClearCachedData;

    protected override Dictionary<string, IQuestGroupData> LoadData()
    {
        var groups = ById<QuestGroupMasterResponseData, IQuestGroupData>(
            Master.quest_group?.data,
            Converter.ConvertQuestGroupMasterResponse,
            static group => group.QuestGroupId
        );
        _ofCity = groups.Values.Where(static group => !string.IsNullOrEmpty(group.CityId)).ToLookup(static group => group.CityId);
        _ofType = groups.Values.ToLookup(static group => group.QuestGroupType);
        return groups;
    }
}
