using Velto.Workshop;

namespace Velto.Tests;

public class ChatGroupInviteTests : EngineTest
{
    [Fact]
    public void NoMoreFriendsCanBeTickedThanTheGroupHasRoomFor()
    {
        var stage = ScreenStage.Open<ChatGroupInviteViewModel>(ChatGroupInviteSamples.LastPlace);
        stage.Run(1);
        var friends = Engine.Kernel.Container.Manager<ChatGroupInviteViewModel>().First!.GroupInviteData!.FriendList;
        Assert.False(CanInvite());
        TapBox(0);
        TapBox(1);
        Assert.Equal([true, false, false], friends.Select(static friend => friend.IsSelected));
        Assert.True(CanInvite());
        TapBox(0);
        Assert.False(CanInvite());
        TapBox(1);
        Assert.Equal([false, true, false], friends.Select(static friend => friend.IsSelected));

        bool CanInvite() => stage.Player.Sight.Find("_inviteButton")!.Get<Button>()!.Interactable;

        void TapBox(int row)
        {
            Pointer.Tap(
                stage.Player.Sight.Find("_tableView")!.AllBelow<ChatGroupInviteCell>().Single(cell => cell.CellIndex == row).Object
            );
            stage.Run(0.3f);
        }
    }
}
