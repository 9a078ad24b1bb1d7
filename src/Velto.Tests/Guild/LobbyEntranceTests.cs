/*
 * Checks what a lobby shows of a member who speaks while his figure is still loading. The figure's
 * file is put up for delivery but is unreadable, so loading takes a while and then fails. Both
 * messages are given before that, and only the later one may be seen afterwards.
 */
namespace Velto.Tests;

public class LobbyEntranceTests : DeliveredTest
{
    const string FIGURE = "chara_human_777_L00_M00";

    // It can't be read, but that is known only when it has come.
    protected override bool IsExpected(string error) => true;

    [Fact]
    public void WhoComesInSaysHisLastWordsLast()
    {
        Put($"chara/{FIGURE}", [0]);
        Deliver("CharacterShadow", "Character/Property/human_property");
        var lobby = Template.For<GuildLobbyView>().Create();
        var leader = new UserCharacterData { AssetId = FIGURE, SkeletonType = "human" };
        // The speaker "11" is the last of twelve.
        lobby.Setup(
            null,
            [.. Enumerable.Range(0, 12).Select(number => new GuildMemberData { UserId = $"{number}", LeaderCharacter = leader })],
            null
        );
        lobby.ShowMessage("11", "Is there soup left?");
        lobby.ShowMessage("11", "Found it.");
        var figure = lobby.Object.AllBelow<GuildCharacterModelView>().First(static each => each.UserId == "11");
        // Without this the test could pass for the wrong reason, with words that came after the
        // loading.
        Assert.True(figure.IsLoading);
        // A figure that can't be read must stop loading too, or this would wait in vain.
        Until(() => !figure.IsLoading);
        Engine.TurnSeconds(0.3f);
        Assert.Equal("Found it.", Assert.Single(lobby.Object.AllBelow<GuildCharacterMessage>()).Object.AllBelow<Label>().First().Text);
    }
}
