using static Velto.GameState;

namespace Velto;

/// <summary>The map of a labyrinth: its floors, and how far the player has come.</summary>
public class LabyrinthMapWork : Singleton<LabyrinthMapWork>
{
    /// <param name="onApiError">Also told when the labyrinth can't be shown.</param>
    public void ExecuteGetLabyrinthMapData(
        string? eventScheduleId,
        Action<LabyrinthMapDisplayData>? callback,
        OnFail? onApiError,
        OnMissionComplete? onMissionComplete
    )
    {
        if (string.IsNullOrEmpty(eventScheduleId))
            Refuse("[LabyrinthMapWork] eventScheduleId is null", onApiError);
        else
            Calls.LabyrinthMapUserApiConnection.ExecuteGetLabyrinthMapQuestData(
                eventScheduleId,
                response => AfterExecuteGetData(eventScheduleId, response, callback, onApiError),
                onApiError,
                onMissionComplete
            );
    }

    static void Refuse(string why, OnFail? onFail)
    {
        Log.Error(why);
        onFail?.Invoke(new() { IsCanceled = true, ErrorMessage = why });
    }

    public void AfterExecuteGetData(
        string eventScheduleId,
        LabyrinthTopResponseDto? response,
        Action<LabyrinthMapDisplayData>? callback,
        OnFail? onApiError = null
    )
    {
        if (response?.list is not { Length: > 0 } list)
        {
            Refuse("LabyrinthTopResponseDto is null", onApiError);
            return;
        }
        if (Master.labyrinth_quest_setting is not { data.Length: > 0 } settings)
        {
            Refuse("LabyrinthQuestSettingMaster is null", onApiError);
            return;
        }
        var all = Works.UserLabyrinthMapDataManager.Converter.ConvertLabyrinthTop(list, settings);
        var main = GetMainLabyrinthQuestDataList(all);
        if (main.Count == 0)
        {
            Refuse("[LabyrinthMapWork] MainLabyrinthMapQuestDataList is null or empty", onApiError);
            return;
        }
        if (main.FindLast(static room => room.IsOpen) is not { QuestData: not null } latest)
        {
            Refuse("[LabyrinthMapWork] LatestLabyrinthMapQuestData or questData is null", onApiError);
            return;
        }
        if (Works.EventScheduleDataManager.GetData(eventScheduleId) is not { } schedule)
        {
            Refuse("[LabyrinthMapWork] EventScheduleData is null", onApiError);
            return;
        }
        callback?.Invoke(
            new()
            {
                UserLabyrinthMapData = new UserLabyrinthMapData
                {
                    LatestLabyrinthMapQuestData = latest,
                    LabyrinthMapQuestDataList = [.. all],
                    MainLabyrinthMapQuestDataList = main,
                    EventScheduleData = schedule,
                },
                HasNewOpen = all.Exists(static room => room.IsNewOpen),
                LabyrinthMapQuestDataForIntro = all.Where(static room => room.IsNewOpen).MinBy(static room => room.LabyrinthMapQuestType),
                FinalMainLabyrinthMapQuestData = main[^1],
                CharacterData = Works.UserDeckDataManager.GetCurrentDeckData()?.LeaderCharacter,
            }
        );
    }

    /// <summary>From the entrance to the last room, numbered as floors.</summary>
    public List<IUserLabyrinthMapQuestData> GetMainLabyrinthQuestDataList(List<UserLabyrinthMapQuestData> all)
    {
        var chain = new List<IUserLabyrinthMapQuestData>();
        IUserLabyrinthMapQuestData? room = all.Find(static room =>
            room.LabyrinthMapQuestType == LabyrinthMapQuestType.MAIN
            && !(room.NextLabyrinthMapQuestDataList ?? []).Exists(static next => next.LabyrinthMapQuestType == LabyrinthMapQuestType.MAIN)
        );
        // A route in a circle must not hang the game.
        for (; room is not null && !chain.Contains(room); room = room.ParentLabyrinthMapQuestData)
            chain.Insert(0, room);
        for (var floor = 0; floor < chain.Count; floor++)
            ((UserLabyrinthMapQuestData)chain[floor]).Floor = floor;
        return chain;
    }

    /// <summary>The player has seen what is new.</summary>
    public LabyrinthMapDisplayData? GetReadNewOpenData(LabyrinthMapDisplayData? data)
    {
        foreach (var room in data?.UserLabyrinthMapData.LabyrinthMapQuestDataList ?? [])
            room.IsNewOpen = false;
        data?.HasNewOpen = false;
        return data;
    }
}
