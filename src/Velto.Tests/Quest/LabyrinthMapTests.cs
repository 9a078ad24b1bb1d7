/*
 * Sets up the floor list of a labyrinth without a running game and turns the engine's clock by
 * hand to reach a chosen moment of its animations. Map makes the data for both tests. The order of
 * calls matters: Setup, a short turn to load, Show to play the opening of the new floor, and Skip
 * to shorten it. What counts is then read from the scroll position or from the objects inside a
 * cell.
 */
using Velto.OutGame.LabyrinthMap;

namespace Velto.Tests;

/// <summary>The floors of a labyrinth, the entrance at the bottom.</summary>
public class LabyrinthMapTests : EngineTest
{
    /// <summary>
    /// Floors 0 and 1 are open, 1 being the new one; 2 and 3 are closed.
    /// </summary>
    const int Latest = 1;

    static LabyrinthMapDisplayData Map()
    {
        var floors = Enumerable
            .Range(0, 4)
            .Select(static floor => new UserLabyrinthMapQuestData
            {
                QuestData = new QuestData { QuestId = $"{floor}", Title = $"B{floor + 1}" },
                Floor = floor,
                Position = new(0, floor),
                IsOpen = floor <= Latest,
                IsNewOpen = floor == Latest,
            })
            .ToList<IUserLabyrinthMapQuestData>();
        // The same four floors serve as the whole list and as the main way, so there are no side
        // rooms.
        return new()
        {
            HasNewOpen = true,
            FinalMainLabyrinthMapQuestData = floors[^1],
            UserLabyrinthMapData = new UserLabyrinthMapData
            {
                LatestLabyrinthMapQuestData = floors[Latest],
                LabyrinthMapQuestDataList = floors,
                MainLabyrinthMapQuestDataList = floors,
            },
        };
    }

    [Fact]
    public void WhatIsNewIsToldOnceAndThenThePlayerGoesFromFloorToFloor()
    {
        var list = Template.For<LabyrinthMapQuestList>().Create();
        var isLoaded = false;
        var told = 0;
        var ended = 0;
        list.Setup(Map(), new() { OnReadNewOpen = () => told++ }, () => isLoaded = true);
        Engine.TurnSeconds(0.2f);
        // Before Show the list stands one floor below the new one, at floor 0, which is three grid
        // heights down.
        Assert.Equal((true, Row(Latest - 1)), (isLoaded, list.ScrollY));

        list.Show(() => ended++);
        Engine.TurnSeconds(0.1f);
        list.Skip();
        Engine.TurnSeconds(2);
        Assert.Equal((1, 1, Row(Latest)), (told, ended, list.ScrollY));

        // From floor 1 the way up leads straight to the top floor, 3. The way down stops at the
        // newest floor first and goes to the bottom with the next call.
        foreach (var (go, floor) in ((Action, int)[])[(list.ToUp, 3), (list.ToDown, Latest), (list.ToDown, 0)])
        {
            go();
            Engine.TurnSeconds(0.5f);
            Assert.Equal(Row(floor), list.ScrollY);
        }
        // Two columns are asked for and one is granted; the content moves to the left, hence the
        // minus.
        list.GridX += 2;
        Engine.TurnSeconds(0.5f);
        Assert.Equal((1, -LabyrinthMapDefine.GRID_X), (list.GridX, list.ScrollX));

        // Counted from the top: floor 3 lies at 0 and floor 0 at 3 * GRID_Y. The 3 is the last
        // index of the four floors in Map.
        static float Row(int floor) => (3 - floor) * LabyrinthMapDefine.GRID_Y;
    }

    /// <summary>The cell scrolls away while its way lights up, or while its door opens, and comes back for a closed floor.</summary>
    [Theory, InlineData(0.3f), InlineData(1.3f)]
    public void AFloorStaysClosedInTheCellOfOneThatWasOpening(float seconds)
    {
        var map = Map();
        var list = Template.For<LabyrinthMapQuestList>().Create();
        list.Setup(map, new(), static () => { });
        Engine.TurnSeconds(0.2f);
        list.Show(null);
        list.Skip();
        Engine.TurnSeconds(seconds);

        var cell = list.Object.AllBelow<LabyrinthMapQuestCellView>().First(static cell => cell.QuestData.Floor == Latest);
        // The same cell is handed the top floor, which is closed, in the middle of its animation.
        cell.UpdateData(map, map.FinalMainLabyrinthMapQuestData, isIntroScroll: false, new());
        // Long enough for anything left of the old animation to run on and show itself.
        Engine.TurnSeconds(2);
        var door = Assert.Single(cell.Object.AllBelow<LabyrinthMapCellButton>());
        Assert.True(door.Object.Find("_disableCover") is { Active: true, Alpha: > 0.5f });
        // Inactive ways are searched as well, so an effect left on under a hidden way is found
        // too.
        var ways = cell.Object.AllBelow<LabyrinthMapQuestLine>(inactive: true);
        Assert.DoesNotContain(ways, static way => way.Object.Find("_openEffect")!.Active);
    }
}
