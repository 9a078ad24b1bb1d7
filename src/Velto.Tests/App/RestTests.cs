using Velto.Workshop;

namespace Velto.Tests;

public class RestTests
{
    [Fact]
    public void TitleHomeAndPopupAllocateNothingWhileNothingChanges()
    {
        using var game = new ScriptedGame(new() { Offscreen = true, WindowSize = new(54, 96) });
        game.Journey.Do("see TITLE_TAP_TO_START");
        Assert.Equal(0, StartSpeed.BytesAtRest(game.Engine));
        if (game.Play(GameDataFolder.Of("../journeys/home.txt")) is { } fault)
            Assert.Fail(fault);
        Assert.Equal(0, StartSpeed.BytesAtRest(game.Engine));
        Assert.Equal(0, BytesOfTheChatsLook(game));
        game.Journey.Do("tap _menuButton");
        Assert.Equal(0, StartSpeed.BytesAtRest(game.Engine));
    }

    // It comes once a second and would be missed above.
    static long BytesOfTheChatsLook(ScriptedGame game)
    {
        var chat = OutGameChatWork.Instance;
        game.Journey.Player.Await(chat.HearsWhatIsWanted, "hear all that the chat wants");
        var before = GC.GetAllocatedBytesForCurrentThread();
        chat.HearsWhatIsWanted();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
