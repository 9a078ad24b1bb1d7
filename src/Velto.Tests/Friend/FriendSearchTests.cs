using Velto.Workshop;

namespace Velto.Tests;

public class FriendSearchTests : EngineTest
{
    [Theory]
    [InlineData("", "", false)]
    [InlineData("call me", "", false)]
    [InlineData(" 48 201-337 ", "48201337", true)]
    [InlineData("99999999999999999999", "999999999", true)]
    public void OnlyWhatCanBeAnIdIsSearchedFor(string typed, string taken, bool canSearch)
    {
        var stage = ScreenStage.Open("FriendContentView", "Search");
        stage.Player.Type(typed, "_searchUserId");
        var field = stage.Player.Sight.Find("_searchUserId")!.Get<TextInput>()!;
        Assert.Equal(taken, field.Text);
        Assert.Equal(canSearch, stage.Player.Sight.Find("_searchButtonContainer")!.AllBelow<Button>().Single().Interactable);
    }
}
