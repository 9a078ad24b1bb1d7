namespace Velto.Tests;

/// <summary>The box of a player who has been here for a while.</summary>
public class PresentBoxTests() : VeteranTest("2027-03-10")
{
    [Fact]
    public void WhoTakesEverythingLearnsOfHisStaminaToo()
    {
        GoHome();
        OnServer(player =>
        {
            player.Notes.Presents.Clear();
            for (var i = 0; i < 2; i++)
                player.Notes.Presents.Add(new() { Id = $"{i}", Reward = new("point", "stamina", null, 30, 0) });
            return true;
        });
        Tap("PRESENT_TITLE", "RECEIVE_ALL");
        Player.See($"{I18nHelper.Get("STAMINA")} ×60");
        Tap("CLOSE");
        Player.See("PRESENT_EMPTY");
    }
}
