using static Velto.GameState;

namespace Velto;

/// <summary>Joins the rooms of a labyrinth with the routes between them.</summary>
public class UserLabyrinthMapDtoConverter
{
    /// <summary>The rooms in the server's order. One that is reached from two sides belongs to the later.</summary>
    public List<UserLabyrinthMapQuestData> ConvertLabyrinthTop(
        LabyrinthTopListResponseData[] userDtoList,
        LabyrinthQuestSettingMasterResponseDto masterList
    )
    {
        var settings = masterList.data.ToLookup(static row => row.quest_id);
        var rooms = new List<UserLabyrinthMapQuestData>();
        foreach (var row in userDtoList)
            if (ConvertLabyrinthQuestSettingResponse(row, settings[row.quest_id].FirstOrDefault()) is { } room)
                rooms.Add(room);
            else
                Log.Error("[UserLabyrinthMapDtoConverter] UserLabyrinthQuestData is null: " + row.quest_id);
        var byQuest = rooms.DistinctBy(static room => room.QuestData.QuestId).ToDictionary(static room => room.QuestData.QuestId);
        foreach (var room in rooms)
        {
            if (room.QuestData.NextQuestIds is not { Length: > 0 } ids)
                continue;
            var next = ids.Select(id => byQuest.GetValueOrDefault(id)).OfType<UserLabyrinthMapQuestData>().ToList();
            foreach (var room2 in next)
                room2.ParentLabyrinthMapQuestData = room;
            room.NextLabyrinthMapQuestDataList = [.. next];
        }
        return rooms;
    }

    public UserLabyrinthMapQuestData? ConvertLabyrinthQuestSettingResponse(
        LabyrinthTopListResponseData userDto,
        LabyrinthQuestSettingMasterResponseData? master
    )
    {
        if (master is null)
        {
            Log.Error($"{master}{userDto}");
            return null;
        }
        if (Works.UserQuestDataManager.GetData(master.quest_id) is not { } quest)
        {
            Log.Error("[UserLabyrinthMapDtoConverter] Quest Data is null. MasterData is invalid. quest_id: " + master.quest_id);
            return null;
        }
        return new()
        {
            LabyrinthMapQuestType = Utility.LabyrinthQuestTypeStringToEnum(master.category),
            QuestData = quest,
            IntroAssetId = master.asset_id,
            Position = master.position is { } position ? new(position.x, position.y) : default,
            IsOpen = userDto.is_open,
            IsNewOpen = userDto.is_new,
            IsDisplayCondition = userDto.is_display_condition,
            FriendList = userDto.friends is { Length: > 0 } friends ? [.. friends.Select(ConvertLabyrinthTopFriendsData)] : null,
            IsStaminaCampaign = Works.UserQuestDataManager.IsStaminaCampaign(quest),
            IsSkillFlashCampaign = Works.SkillFlashAdjustmentDataManager.IsSkillFlashCampaign(quest.QuestId),
        };
    }

    /// <summary>Whoever is seen in a labyrinth is a friend.</summary>
    public IFriendData ConvertLabyrinthTopFriendsData(LabyrinthTopFriendsResponseData response) =>
        FriendDataManager.Convert(response, FriendStatus.FRIEND);
}
