/*
 * Drives the profile popup with a scripted player, from the event that opens it to the result of
 * each tap. One test edits the player's own profile and waits for the data manager to show the
 * change; the others use OpenNobody to show a stranger.
 */
namespace Velto.Tests;

public sealed class ProfileTests : ServedScreenTest
{
    [Fact]
    public void CommentAndNameAreKeptByTheServer()
    {
        var player = new ScriptedPlayer(Engine.Current);
        var me = GameSession.Works.UserProfileDataManager;
        Engine.Current.Kernel.Events.Publish(new ShowProfilePopupEvent { userId = me.GetMyUserId() });
        player.See(new("_gauge", "ProfilePopupView"));
        Write("_editComment", "Mind the gulls.");
        Keyboard.Press(EditKey.Return);
        Session.Until(() => me.GetMyProfile().Comment == "Mind the gulls.");

        player.Tap("CHANGE_NAME");
        Write("_name", "Oda");
        player.Tap("OK");
        player.See("COMPLETE_CHANGE_USERNAME");
        Assert.Equal("Oda", me.GetMyName());

        // Selects the old text first, so that typing replaces it instead of adding to it.
        void Write(string field, string text)
        {
            player.Tap(field);
            Keyboard.Press(EditKey.SelectAll);
            player.Type(text);
        }
    }

    /// <summary>
    /// Hands the event a finished profile instead of a user id. The stranger is no friend yet and
    /// may be asked, which the request button needs.
    /// </summary>
    ScriptedPlayer OpenNobody()
    {
        var nobody = new ProfileData
        {
            UserId = "nobody",
            Name = "Nobody",
            FriendStatus = FriendStatus.NONE,
            IsRequstable = true,
        };
        Engine.Current.Kernel.Events.Publish(new ShowProfilePopupEvent { profileData = nobody });
        return new(Engine.Current);
    }

    [Fact]
    public void WhoCouldNotBeBlockedIsNotShownAsBlocked()
    {
        new SceneObject("Chat").Add<OutGameChatWork>();
        var player = OpenNobody();
        player.Tap("PROFILE_BLOCK");
        player.Tap("OK");
        // Waits for the state instead of reading it at once, because the box may change only when
        // the call has been answered.
        player.Await(() => !Engine.Current.Root.AllBelow<LabeledCheckBox>().Single().IsSelected(), "see him unblocked");
    }

    [Fact]
    public void AFriendCanBeAskedAgainAfterARefusal()
    {
        var player = OpenNobody();
        // The second round needs the request button to be there and usable again after the first.
        for (var i = 0; i < 2; i++)
        {
            player.Tap("FRIEND_REQUEST");
            player.Tap("OK");
        }
    }
}
