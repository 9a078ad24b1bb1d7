namespace Velto;

/// <summary>Those whom the player has asked; the button takes all requests back.</summary>
public class FriendPendingListView : FriendBaseListView
{
    public override void Setup(IFriendBaseListViewDelegate target, List<IFriendData>? list)
    {
        base.Setup(target, list);
        SetupFunctionButton("FRIEND_BUTTON_CANCEL_ALL");
    }
}
