namespace Velto;

/// <summary>Those who have asked the player; the button declines them all.</summary>
public class FriendUnapprovedListView : FriendBaseListView
{
    public override void Setup(IFriendBaseListViewDelegate target, List<IFriendData>? list)
    {
        base.Setup(target, list);
        SetupFunctionButton("FRIEND_BUTTON_REJECT_ALL");
    }
}
