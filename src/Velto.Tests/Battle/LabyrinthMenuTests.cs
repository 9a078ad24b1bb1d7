using Velto.Server;

namespace Velto.Tests;

public class LabyrinthMenuTests
{
    [Fact]
    public void TimeRunsOnWhenTheBattleClosesTheMenu()
    {
        using var game = new ScriptedGame(new(), new() { Start = PlayerStart.Veteran, Clock = new ClockFrom("2027-03-10") });
        Assert.Null(game.Play(GameDataFolder.Of("../journeys/home.txt")));
        game.Journey.Do("patience 60");
        game.Journey.Do("battle quest-store-4");
        game.Journey.Do("tap InGameOptionButton until BattleLabyrinthOptionPopupView");
        game.Journey.Do("wait 1");
        Assert.Equal(0, Clock.Speed);

        game.Engine.Root.AllBelow<BattleLabyrinthController>().Single().CloseAllPopup();

        game.Journey.Do("see no BattleLabyrinthOptionPopupView");
        Assert.Equal(1, Clock.Speed);
        game.Journey.Do("tap InGameOptionButton");
        game.Journey.Do("see BattleLabyrinthOptionPopupView");
    }
}
