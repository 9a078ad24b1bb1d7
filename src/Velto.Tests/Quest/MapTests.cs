/*
 * Plays the map as a veteran does: coming home from a quest, reading the news, changing worlds,
 * dragging the land and going back. Open and ReturnFrom both publish a ContentChangeEvent for the
 * map. Open waits until a new map has come to rest, while ReturnFrom leaves at once because popups
 * may stand in the way, and Read and Rest take over from there. The tests then compare the place,
 * the popups and the counts with what the work classes hold.
 */
namespace Velto.Tests;

/// <summary>Where the map opens, what it announces and how it is left, for a player who has the first chapter behind him.</summary>
public class MapTests() : VeteranTest("2027-03-10")
{
    const string StoreUrl = "STORE_URL";

    /// <summary>
    /// Looked up anew at each use, because opening the map replaces its view model.
    /// </summary>
    MapViewModel Map => Only<MapViewModel>();
    MapController Controller => Engine.Kernel.Container.Controller<MapController>()!;
    /// <summary>
    /// Without a region the text ends in the slash, so "world-isles/" is the view of a whole world.
    /// </summary>
    string Place => $"{Map.TargetMapData!.TargetWorld}/{Map.TargetMapData.TargetRegion}";

    public override void Dispose()
    {
        DeploymentSettings.Use(StoreUrl, ""); // or the next game on this thread would ask for reviews, too
        base.Dispose();
    }

    [Fact]
    public void WhatAFirstClearOpensIsAnnouncedInOrderAndOnce()
    {
        GoHome();
        // Before the map is seen, another quest is cleared.
        MapWork.AddFirstClear("quest-main-1-10");
        // Init runs between the two clears; the news read below comes in one row after both.
        ServiceContainer.WorkManager.MapWork.Init();
        ReturnFrom("quest-violet-2");
        Read("The ferry goes to The Greenwait now.", "Tail End is open.", "\"Character stories\" is open now.");
        Rest();
        Assert.Equal("world-isles/region-greenwait", Place);
        // ReturnFrom asks for an open list, but none was open before, so no still of the map was
        // made for one.
        Assert.Null(Map.BgTexture);

        // Listening starts after the news was read, so a single popup on the second visit would be
        // a repetition.
        var popups = Heard<RequestPopupEvent>();
        Open(new());
        Assert.Empty(popups);
    }

    [Theory]
    [InlineData("OK", 1), InlineData("CANCEL", 0)]
    public void OnlyWhoAgreesToReviewIsSentToTheStore(string answer, int pages)
    {
        // The question for a review needs a store address; this has to be set before the map
        // opens.
        DeploymentSettings.Use(StoreUrl, "https://store.test/velto");
        GoHome();
        ReturnFrom("quest-main-1-5");
        Read("Port Lysse is open.");
        Player.See("APP_REVIEW_POPUP_BODY");
        List<string> lines = [];
        var here = Environment.CurrentManagedThreadId; // others play beside
        Log.Written += Note;
        Tap(answer);
        Rest();
        Log.Written -= Note;
        // Going to the store is read from the log. Note is unhooked by now, so the lines no longer
        // change while they are counted.
        Assert.Equal(pages, lines.Count(static line => line == $"Opens {VeltoConfig.PLATFORM_STORE_URL}"));

        void Note(LogLevel level, string line)
        {
            if (Environment.CurrentManagedThreadId == here)
                lines.Add(line);
        }
    }

    [Fact]
    public void ASecondWorldOpensAtItsRegionAndBothWaysLeadBetweenTheWorlds()
    {
        GoHome();
        // Chapter 1 is already behind the veteran. Clear changes what is cleared, and ReturnFrom
        // then reports the last of these quests as a first clear.
        Clear([.. Chapter(2, 10), .. Chapter(3, 10)]);
        ReturnFrom("quest-main-3-10");
        Read("The ferry goes to The Underneath now.", "Soft Landing is open.");
        Rest();
        Assert.Equal("world-low/region-underneath", Place);

        Tap("MAP_OTHER_WORLD");
        Player.See("The Heavies");
        Rest();
        Assert.Equal("world-isles/", Place);

        // A tap changes to the other world at once, while holding the same button lets the player
        // choose a world by name.
        Player.Hold("MAP_OTHER_WORLD");
        Tap(new Target("The Low", nameof(MapWorldSelect)));
        Player.See(new("The Underneath", nameof(RegionIcon)));
        Assert.Equal("world-low/", Place);

        Rest();
        Clear(Chapter(4, 3));
        ReturnFrom("quest-main-4-3");
        Read("ALL_MAIN_QUEST_CLEAR_POPUP_BODY");
    }

    [Fact]
    public void BackLeadsUpToHomeAlsoWhereTheTargetNamesATownWhoseListIsShut()
    {
        GoHome();
        // The town is named but OpenQuestList is not set, so there is no list to close and the
        // first step back already leads to the world.
        Open(new("world-isles/region-lysse/city-saltmere", MapContentType.HISTORY));
        Back();
        Assert.Equal("world-isles/", Place);
        Rest();
        Back();
        Player.See("_questBtn");
    }

    [Fact]
    public void AListThatWasOpenComesBackAfterABattleAndLeavesTheRegionBehind()
    {
        GoHome();
        Controller.MoveToQuest("world-isles/region-lysse/city-old-keep");
        Player.See("The Prettiest Castle");
        Player.Wait(1);
        // Kept from the old map, so that it can be checked after another map has taken over.
        var still = Map.BgTexture!;
        // No place is given; the map has to find the town and its list from where the player last
        // was.
        Open(new() { OpenQuestList = true });
        Player.See("The Prettiest Castle");
        // The old map's still must be released along with it, or each battle would leave a texture
        // behind.
        Assert.True(still.IsDestroyed);
        Back();
        Player.See("MAP_TO_WORLD");
        Assert.Equal("world-isles/region-lysse", Place);
    }

    [Theory]
    [InlineData(nameof(MapEventIcon), nameof(EventListView))]
    [InlineData(nameof(MapRecommendIcon), nameof(RecommendQuestContentView))]
    [InlineData(nameof(MapCharacterQuestIcon), "QUEST_TITLE_CHARACTER")]
    public void OtherListsOpenInTheShortcutAndAreNotWhereTheMapReturnsTo(string button, string list)
    {
        GoHome();
        Open(new());
        Tap(button);
        Player.See(list);
        Assert.Null(Map.BgTexture);
        // Had the list been remembered as the last content, the next visit to the map would open
        // it instead of the quests.
        Assert.Equal(MapContentType.QUEST, ServiceContainer.WorkManager.MapWork.GetLastMapData()!.MapContentType);
    }

    [Fact]
    public void EachNumberIsTheLengthOfTheListThatItsButtonOpens()
    {
        GoHome();
        var works = ServiceContainer.WorkManager;
        foreach (var region in works.MapWork.GetMapWorldDisplayData(null)!.WorldRegions)
        {
            var towns = works.MapWork.GetMapRegionDisplayData(region.RegionData.MapRegionId)!.RegionCities;
            // Closed towns are left out here, but the region's sum below runs over all its towns,
            // closed ones too.
            foreach (var town in towns.Where(static town => town.IsConditionSatisfied))
            {
                // Rows of other kinds are dropped; the number on the map is that of the quests not
                // yet cleared.
                var listed = works.QuestWork.GetCityQuests(town.CityData.MapCityId).OfType<QuestListItemData>();
                Assert.Equal(listed.Count(static row => !row.QuestData.IsClear), town.UnClearedQuestCount);
            }
            Assert.Equal(towns.Sum(static town => town.UnClearedQuestCount), region.UnClearedQuestCount);
        }
        var events = works.EventTopWork.GetEventTopDataList(MapContentType.EVENT);
        Assert.Equal(events.Count, works.MapWork.GetMapEventDisplayData().EventCount);
        Assert.DoesNotContain(events, static each => each.Type == EventType.LABYRINTH); // on the map it has a place of its own

        Tap("_questBtn");
        Player.See("_charaQuestBtn");
        var doors = Only<QuestShortcutViewModel>().Data!.questTopData;
        Assert.Equal(works.QuestWork.GetCharacterQuests().Count, doors.Character!.Count);
        Back();

        // Read on the home screen before the missions are opened, because this is the number the
        // player saw on the button.
        var missions = Only<HomeViewModel>().NotificationData!.Mission;
        Tap("_missionBtn");
        Player.See(nameof(TrophyListCellContent));
        var board = Only<TrophyTopViewModel>();
        var claimable = board.NormalTrophyCellList!.Concat(board.DailyTrophyCellList!).Count(static cell => cell.HasOpenableReward);
        Assert.Equal(claimable + board.EventTermCellList!.Sum(static block => block.NotiCount), missions);
        // Without this, nought on both sides would pass for agreement.
        Assert.True(missions > 0);
    }

    [Fact]
    public void TownsFollowTheFingerAsFarAsTheLandGoes()
    {
        GoHome();
        Open(new("world-isles/region-lysse", MapContentType.QUEST));
        var town = Engine.Root.AllBelow<CityIcon>().Single(static icon => icon.GetMapCityId() == "city-saltmere").Object;
        var before = town.Position.Y;
        // Up to 30 of the 300 may be lost before the drag takes hold, and the last 1 leaves room
        // for rounding.
        Player.DragFrom(new(0, 0), new(0, 300));
        Assert.InRange(town.Position.Y - before, 270, 301);
        // This drag asks for more than the land has, so the town stops at the edge; the same drag
        // once more must not move it.
        Player.DragFrom(new(0, -400), new(0, 900));
        var end = town.Position;
        Player.DragFrom(new(0, -400), new(0, 900));
        Assert.Equal(end, town.Position);
    }

    /// <summary>
    /// Chapter(2, 10) gives quest-main-2-1 to quest-main-2-10.
    /// </summary>
    static IEnumerable<string> Chapter(int chapter, int count) =>
        Enumerable.Range(1, count).Select(number => $"quest-main-{chapter}-{number}");

    void Open(TargetMapData target)
    {
        // The map on screen may already have started its view. Without comparing it with the one
        // before, the wait would end at once on the old map.
        var before = Controller.Map;
        Engine.Kernel.Events.Publish(new ContentChangeEvent { content = OutGameContentsType.Map, nextSubContentData = target });
        Player.Await(() => Controller.Map is { OnStartContentView: true } map && map != before, "see the map");
        Rest();
    }

    /// <summary>As the end of a battle or story does that was cleared for the first time.</summary>
    void ReturnFrom(string questId)
    {
        // This notes the first clear for the news and does not mark the quest as cleared; a test
        // that needs that calls Clear first.
        MapWork.AddFirstClear(questId);
        var target = new TargetMapData { OpenQuestList = true };
        Engine.Kernel.Events.Publish(new ContentChangeEvent { content = OutGameContentsType.Map, nextSubContentData = target });
    }

    /// <summary>
    /// Each popup is closed before the next is looked for, so the texts have to be given in the
    /// order in which they appear.
    /// </summary>
    void Read(params string[] news)
    {
        foreach (var text in news)
        {
            Player.See(text);
            Tap("OK");
        }
    }

    /// <summary>
    /// The extra second lets whatever follows the animation settle before the next tap.
    /// </summary>
    void Rest()
    {
        Player.Await(() => !Map.IsMapAnimationPlaying, "see the map at rest");
        Player.Wait(1);
    }
}
