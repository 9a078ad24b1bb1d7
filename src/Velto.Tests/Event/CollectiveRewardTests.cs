using Velto.Server;

namespace Velto.Tests;

/// <summary>In the week after the guilds' event.</summary>
public class CollectiveRewardTests() : VeteranTest("2036-01-03")
{
    [Fact]
    public void WhatTheGuildHasReachedIsHandedOverAtTheFirstVisit()
    {
        Player.Tap("TITLE_TAP_TO_START");
        Player.See(nameof(NewsPopupView));
        Back();
        Store(new Together { Id = $"event-on-time/{OnServer(static player => player.Notes.Guild)}", Now = { Points = 100_000 } });
        Tap("_menuButton", "Events");
        var before = Stones();
        Tap(new Target("Everybody On Time", nameof(EventListView)));
        Player.See("Your guild together: 100,000");
        Tap("OK");
        Player.See(new("On the Dot", nameof(EventEmblemRewardPopupView)));
        Tap("OK");
        Player.See("Small Bells"); // how it works has waited its turn
        Assert.Equal(before + 130, Stones());
        Assert.True(ServiceContainer.WorkManager.UserEventAchievementDataManager.GetEventAchievementRewardProvided("event-on-time"));
        Tap("CLOSE");
        Player.See("EVENT_FINISHED"); // though its days come again

        int Stones() => Engine.Root.AllBelow<HeaderView>().Single().StoneCount;
    }
}
