using Velto.Server;

namespace Velto.Tests;

/// <summary>What is open to a player, in every place that could send him there.</summary>
public sealed class OpennessTests : IDisposable
{
    readonly Desktop.ClockFrom _clock = new("2027-03-08T15:00"); // a Monday without bells
    readonly GameServer _server;
    readonly GameSession _session;

    public OpennessTests()
    {
        _server = SteadyServer.Start(new() { Seed = 3, Clock = _clock });
        _session = new GameSession(_server).Enter();
    }

    public void Dispose()
    {
        _session.Dispose();
        _server.Dispose();
    }

    static WorkManager Works => ServiceContainer.WorkManager;

    void Clear(int chapter, int quests)
    {
        _server.Api.Between(store =>
        {
            var player = store.Find<Player>(Works.UserProfileDataManager.GetMyUserId())!;
            for (var number = 1; number <= quests; number++)
                player.Quests.Add(
                    new()
                    {
                        quest_id = $"quest-main-{chapter}-{number}",
                        clear_count = new() { total = 1 },
                        time = new() { clear = 1 },
                    }
                );
            return true;
        });
        _session.Succeed((onSuccess, onFail) => new StartUpUserApiConnection().ExecuteStartUp(onSuccess, onFail, null));
    }

    /// <summary>The events that missions, exchange and boxes speak of.</summary>
    List<string> Praised()
    {
        _session.Succeed((onSuccess, onFail) => Works.TrophyWork.Init(onSuccess, onFail, null));
        Works.ExchangeListWork.Init();
        return
        [
            .. Works
                .TrophyWork.EventTermCellList!.Select(static block => block.EventData.EventScheduleId)
                .Concat(Works.ExchangeListWork.ExchangeEventList.Select(static group => group.EventData.EventScheduleId))
                .Concat(
                    Works
                        .GachaWork.GetEventGachaSetGroupuDisplayDataList()
                        .Select(static group => group.EventGachaSetGroupData.EventScheduleId)
                )
                .Distinct()
                .Order(),
        ];
    }

    [Fact]
    public void NothingThatIsClosedToANewcomerCallsHim()
    {
        Assert.Empty(Praised());
        Assert.Equal(
            """Next comes "Night of the Violet Star". It opens after quest 1-7.""",
            Works.EventTopWork.GetNextEventText(MapContentType.EVENT)
        );

        // What he has won at the bells waits for him also on days on which they don't ring.
        Clear(1, 7);
        Assert.Equal(["event-on-time", "event-violet-star"], Praised());
        var bells = Works.EventScheduleDataManager.GetData("event-on-time")!;
        AssertClosed(hours: 14, Openness.Of(bells, bells.Term));

        // Spring Tide has its hours, and only for guilds.
        Assert.Equal(
            ["event-violet-star"],
            Works.EventTopWork.GetOpenEvents(MapContentType.EVENT).Select(static each => each.EventScheduleId)
        );
    }

    [Fact]
    public void AQuestOfAnEventIsOpenOnlyWhileItsEventIs()
    {
        // Its free turn needs nothing, but it lies behind a door of the second chapter.
        var cupboard = Works.UserQuestDataManager.GetData("quest-cupboard-1")!;
        Assert.Equal("quest-main-1-10", Openness.Of(cupboard).After?.QuestId);
        Assert.Empty(Works.ItemWork.GetItemDropQuests(["quest-cupboard-1"]));

        Clear(1, 10);
        Assert.Contains("quest-violet-1", InTown());
        ((TermData)Works.EventScheduleDataManager.GetData("event-violet-star")!.Term!).End = DateUtils.NowDateTime().AddMinutes(-1);
        Assert.DoesNotContain("quest-violet-1", InTown());
        Assert.Equal(OpenState.OVER, Openness.Of(Works.UserQuestDataManager.GetData("quest-violet-1")!).State);

        static IEnumerable<string> InTown() =>
            Works.QuestWork.GetCityQuests("city-port-lysse").Select(static cell => ((QuestListItemData)cell).QuestData.QuestId);
    }

    [Fact]
    public void TheServicesGrantWhatListsShowAsOpenAndNothingElse()
    {
        var wrong = new List<string>();
        Compare("on the first day");
        for (var hour = 0; hour < 7 * 24; hour += 5)
        {
            _clock.Skip(TimeSpan.FromHours(5));
            Clear(1, hour == 0 ? 10 : 0);
            Compare($"{hour} hours after the first chapter");
        }
        Assert.Empty(wrong);

        void Compare(string when) =>
            Desktop.BattleStart.Change(
                _server,
                (_, call) =>
                {
                    foreach (var quest in Works.UserQuestDataManager.GetAllDataList())
                    {
                        var isShown =
                            Works.UserQuestDataManager.IsOpenQuest(quest)
                            && !Works.QuestWork.CreateQuestCellDataFromQuestData(quest).HasUnsatisfiedCondition;
                        if (isShown != IsGranted(call, quest.QuestId))
                            wrong.Add($"{quest.QuestId} {when}: {(isShown ? "shown, but refused" : "granted, but not shown")}");
                    }
                }
            );
    }

    static bool IsGranted(Call call, string questId)
    {
        try
        {
            QuestBook.DemandOpen(call, call.Data.Get<QuestMasterResponseData>(questId));
            if (QuestBook.ScheduleOf(call, questId) is { hunt_schedule_id.Length: > 0 } hunt)
                Hunts.DemandOpen(call, hunt);
            return true;
        }
        catch (Refusal)
        {
            return false;
        }
    }

    [Fact]
    public void RushHourIsAnnouncedOnlyToWhoCanGetThere()
    {
        Assert.Null(Left());
        Clear(1, 10);
        Assert.NotNull(Left());

        static long? Left() => Openness.UntilNextHours(Works.EventScheduleDataManager.GetData("event-rush-hour")!);
    }

    static void AssertClosed(int hours, Openness openness)
    {
        const float Hour = 3_600_000;
        Assert.Equal(OpenState.CLOSED, openness.State);
        Assert.Equal(hours, openness.Wait / Hour, 0.1f);
        Assert.StartsWith($"It opens in {hours - 1}h 5", openness.Reason); // some moments have passed
    }

    [Fact]
    public void AHuntSaysWhenItsDoorsOpenAndLetsNobodyInBefore()
    {
        Clear(1, 10);
        var hunt = Works.UserQuestDataManager.GetData("quest-hunt-1")!;
        AssertClosed(hours: 6, Openness.Of(hunt)); // noon by his own clock
        Assert.True(Works.QuestWork.CreateQuestCellDataFromQuestData(hunt).HasUnsatisfiedCondition);
    }
}
