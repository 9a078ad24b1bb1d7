namespace Velto.Tests;

public sealed class ProfileTests : ServedScreenTest
{
    [Fact]
    public void CommentAndNameAreKeptByTheServer()
    {
        var player = new ScriptedPlayer(Engine.Current);
        var me = GameSession.Works.UserProfileDataManager;
        Engine.Current.Kernel.Events.Publish(new ShowProfilePopupEvent { profileData = me.GetMyProfile() });
        player.Type(" Mind the gulls.", "_editComment");
        Keyboard.Press(EditKey.Return);
        player.Wait(1);
        Assert.EndsWith("Mind the gulls.", me.GetMyProfile().Comment);

        player.Tap("CHANGE_NAME");
        player.Tap("_name");
        Keyboard.Press(EditKey.SelectAll);
        player.Type("Oda");
        player.Tap("OK");
        player.See("COMPLETE_CHANGE_USERNAME");
        Assert.Equal("Oda", me.GetMyName());
    }
}
