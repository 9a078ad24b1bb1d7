using static Velto.GameState;

namespace Velto;

/// <summary>Makes a group of quests of the server's record.</summary>
public class QuestGroupDtoConverter
{
    public QuestGroupData ConvertQuestGroupMasterResponse(QuestGroupMasterResponseData row) =>
        new()
        {
            QuestGroupId = row.quest_group_id,
            QuestGroupType = Utility.QuestGroupTypeToEnum(row.type),
            Order = row.order,
            Title = row.title,
            AssetId = row.asset_id,
            Description = row.description,
            Quests =
            [
                .. (row.quests ?? []).Select(static child => new QuestGroupChildData
                {
                    Type = Utility.QuestGroupChildTypeToEnum(child.category),
                    Id = child.id,
                }),
            ],
            CityId = row.map_city_id,
        };
}
