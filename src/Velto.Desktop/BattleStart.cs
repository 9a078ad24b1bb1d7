using Velto.Server;

namespace Velto.Desktop;

/// <summary>Sends the player of a running game into any battle, with a party that is fit for it.</summary>
static class BattleStart
{
    public const string Words = "QUEST [auto] [helpers] [mixed N] [level N] [party N] [stones N] [asis] [lesson]";
    const long Always = 32_503_680_000_000,
        WholeDay = 86_400_000;

    static WorkManager Works => ServiceContainer.WorkManager;

    /// <summary>Quests are played out of their order and season here.</summary>
    public static void OpenAllDoors(GameData data)
    {
        foreach (var quest in data.All<QuestRow>())
        {
            quest.condition_set_id = null;
            quest.count_restriction = null;
            quest.is_xboost = false;
        }
        foreach (var schedule in data.All<EventScheduleMasterResponseData>())
        {
            schedule.condition_set_id = null;
            schedule.term.start = 0;
            schedule.term.end = Always;
        }
        foreach (var hunt in data.All<HuntScheduleMasterResponseData>())
            hunt.daily_count = 0;
        OpenAllDay(data);
    }

    /// <summary>What has its hours, so that a journey can be played at any time.</summary>
    public static void OpenAllDay(GameData data)
    {
        foreach (var hours in data.All<HuntScheduleMasterResponseData>().SelectMany(static hunt => hunt.schedules))
        {
            hours.term.start = 0;
            hours.term.end = Always;
            hours.day_of_times = [new() { start = 0, end = WholeDay }];
        }
        foreach (var condition in data.All<ConditionSetMasterResponseData>().SelectMany(static set => set.conditions))
            if (condition.condition_type == "day_of_week")
            {
                condition.condition_type = "day_of_time";
                condition.start = 0;
                condition.end = WholeDay;
            }
        data.Pack();
    }

    /// <summary>Returns when the battle's scene has been asked for, behind the loading screen.</summary>
    /// <param name="words">See <see cref="Words"/>. The player must be logged in.</param>
    public static void Begin(GameServer server, ScriptedPlayer player, string[] words)
    {
        var quest = server.Api.Data.Find<QuestRow>(words.FirstOrDefault());
        if (quest is not { wave.Length: > 0 })
            throw new JourneyException($"there is no battle '{words.FirstOrDefault()}': {Words}");
        var isLesson = words.Contains("lesson");
        var lesson = isLesson && quest.battle_type != "labyrinth" ? LessonOf(server.Api.Data, quest) : TutorialProgress.NONE;
        OpenAllDoors(server.Api.Data);
        Change(
            server,
            (fighter, call) =>
            {
                fighter.Tutorials.RemoveAll(step => step.tutorial_id == $"{lesson}");
                if (!words.Contains("asis"))
                    Parties.Prepare(fighter, call, quest, Number(words, "level") ?? Parties.LevelFor(quest));
                if (Number(words, "mixed") is { } luck)
                    Parties.Mix(fighter, call, Number(words, "level") ?? Parties.LevelFor(quest), new(luck));
                if (Number(words, "party") is { } size)
                    Parties.LeaveOnly(fighter, call, size);
                if (isLesson)
                    fighter.Base.labyrinth_battle_count = 0;
                if (Number(words, "stones") is { } stones)
                    fighter.AddStones(stones, paid: false);
            }
        );
        LogIn(player);
        VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.BATTTLE_AUTO, words.Contains("auto").ToString());
        Cover(player);
        GameRandom.Seed(Engine.Current.Settings.Seed); // whatever came before it, the battle is the same
        var type = Works.WorkUtility.GetInGameType(Works.UserQuestDataManager.GetData(quest.quest_id)!.BattleType);
        VeltoSceneManager.LoadInGameScene(
            new()
            {
                QuestId = quest.quest_id,
                DeckId = Works.UserDeckDataManager.GetDeckIdByIndex(0),
                MatchingType = words.Contains("helpers") || type == InGameType.HUNT ? AutoMatchingType.OPEN : AutoMatchingType.SOLO,
                InGameType = lesson == TutorialProgress.NONE ? type : InGameType.TUTORIAL,
                TutorialProgress = lesson,
            }
        );
    }

    static TutorialProgress LessonOf(GameData data, QuestRow quest) =>
        data.All<TutorialMasterResponseData>().FirstOrDefault(step => step.quest_id == quest.quest_id) is { } taught
            ? Enum.Parse<TutorialProgress>(taught.tutorial_id)
            : throw new JourneyException($"'{quest.quest_id}' teaches nothing");

    static void Cover(ScriptedPlayer player)
    {
        var isCovered = false;
        var events = Engine.Current.Kernel.Events;
        events.Publish(new ClearPopupEvent());
        events.Publish(
            new LoadingEvent
            {
                withTips = true,
                tipsCategory = TipsCategory.BEFORE_BATTLE,
                isGenericProgress = true,
                onTransitionCompleted = () => isCovered = true,
            }
        );
        player.Await(() => isCovered, "see the loading screen");
    }

    static int? Number(string[] words, string name)
    {
        var at = Array.IndexOf(words, name);
        if (at < 0)
            return null;
        return int.TryParse(words.GetSafeValue(at + 1), out var number) ? number : throw new JourneyException($"'{name}' needs a number");
    }

    /// <summary>Asks for everything anew, as after the title screen.</summary>
    public static void LogIn(ScriptedPlayer player)
    {
        player.Wait(0.5f); // a screen may be about to ask for something
        player.Await(static () => Marlo.MarloClient.Instance.InFlight == 0, "hear the last answers"); // the login would cancel them
        ErrorData? error = null;
        var login = ServiceContainer.Instance.Run(Works.StartUpWork.Init(failure => error = failure, null));
        player.Await(() => login.IsEnded, "log in");
        if (error is not null)
            throw new JourneyException("can't log in: " + error.ErrorMessage);
        var isListed = false;
        VeltoAssetManager.Instance.StartVessaDbUpdate(_ => isListed = true, reset: true);
        player.Await(() => isListed, "get the list of files");
    }

    /// <summary>Changes what the services know of this game's player. The game hears of it when it logs in.</summary>
    public static void Change(GameServer server, Action<Player, Call> change)
    {
        var userId = Works.UserProfileDataManager.GetMyUserId();
        server.Api.Between(store =>
        {
            var player = store.Find<Player>(userId)!;
            change(
                player,
                new()
                {
                    Player = player,
                    Data = server.Api.Data,
                    Store = store,
                    Random = new(1),
                    Passes = server.Api.Passes,
                    Now = server.Api.Now,
                }
            );
            return true;
        });
    }
}
