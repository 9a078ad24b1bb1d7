namespace Velto.Tests;

public class RunningEventTests() : VeteranTest("2027-03-10")
{
    [Fact]
    public void AnEventTellsOnceHowItWorksAndTheBackKeyLeadsOutPageByPage()
    {
        GoHome();
        var popups = Heard<RequestPopupEvent>();
        Tap("_questBtn", "_eventQuestBtn", new("Night of the Violet Star", nameof(EventListView)), "CLOSE", "EVENT_QUEST_TRANSITION");
        Player.See("Rope, Ladder, Gull");
        foreach (var page in (string[])[nameof(EventTopView), nameof(EventListView)])
        {
            Back();
            Player.See(page);
        }
        Back();
        Tap("_eventQuestBtn", new("Night of the Violet Star", nameof(EventListView)), "EVENT_QUEST_TRANSITION");
        Assert.IsType<NewsPopupViewModel>(Assert.Single(popups).Popup);
    }

    [Fact]
    public void WithoutAGuildTheGuildsEventSendsThePlayerBackToTheList()
    {
        GoHome();
        OnServer(player => player.Notes.Guild = null);
        Tap("Home", "_menuButton", "Events", new("Everybody On Time", nameof(EventListView)));
        Player.See("GUILD_RECOMMEND");
        Tap("CANCEL");
        Player.See(nameof(EventListView));
        Assert.False(ServiceContainer.WorkManager.EventTopWork.GetEventTopFirstOpenFlag("event-on-time"));
    }
}

/// <summary>In the week after the events' end, in which their rewards can still be fetched.</summary>
public class EndedEventTests() : VeteranTest("2036-01-03")
{
    [Fact]
    public void AHuntPaysItsGradeOnce()
    {
        Tap("TITLE_TAP_TO_START", "CLOSE", "_missionBtn");
        Player.See(nameof(TrophyListCellContent));
        OnServer(player =>
            player.HuntRates = [
                new()
                {
                    event_schedule_id = "event-stocktaking",
                    matching_rate = 950,
                    time = new(),
                },
            ]
        );
        var reading = ServiceContainer.Instance.Run(ServiceContainer.WorkManager.StartUpWork.Init(null, null));
        Player.Await(() => reading.IsEnded, "read the player anew");
        var popups = Heard<RequestPopupEvent>();

        OpenHunt();
        Tap("CLOSE");
        Player.See("You finished with grade C.");
        Tap("OK");
        Player.See("EVENT_FINISHED");
        Assert.True(OnServer(player => player.HuntRates.Single().reward_provided));

        Back();
        Player.See(nameof(EventListView));
        OpenHunt();
        Player.See("HUNT_TERM_ALL_TERM");
        Assert.Single(popups, request => request.Popup is EventHuntRewardPopupViewModel);

        void OpenHunt()
        {
            Player.Wait(3);
            Engine.Kernel.Container.Controller<HomeController>()!.MoveToEvent("event-stocktaking");
        }
    }
}

public class EventDaysTests
{
    [Theory]
    [InlineData("SUN_OR_SAT", DayOfWeek.Saturday, 2)]
    [InlineData("SUN_OR_SAT", DayOfWeek.Sunday, 1)]
    [InlineData("MON", DayOfWeek.Tuesday, 0)]
    [InlineData("every day", DayOfWeek.Tuesday, 5)]
    public void AnEventsDaysEndWithTheWeek(string days, DayOfWeek today, int count) =>
        Assert.Equal(count, EventTopWork.DaysOnEnd(today, new WorkUtility().DayOfWeekStringToEnum(days)));
}
