/*
 * Fits the frame to the number of players, fills one cell for each, and connects the two buttons
 * to the view model's commands. Sending is left to the controller.
 */
namespace Velto;

/// <summary>Up to three players, in a frame as high as they need.</summary>
public class BattleResultFriendRequestPopupView : BattleResultFriendRequestPopupViewBase
{
    const float FRIEND_CELL_HEIGHT = 273.1f,
        WIDTH = 1064;
    const int MAX_FRIEND_REQUEST_NUM = 3;

    [Scene(MAX_FRIEND_REQUEST_NUM)]
    FriendCell[] _friendCellList;

    [Scene]
    MainButton _confirmButton,
        _cancelButton;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        Setup();
        SetFooterButton();
        return base.CreatePopup(data);
    }

    void Setup()
    {
        var friends = BattleResultFriendRequestPopup!.FriendsData;
        // Each unused cell takes its height off the frame: with one player two are missing, so it
        // shrinks by 546.2. The lower limit of 0 keeps a longer list from making it grow.
        var missing = Math.Max(0, MAX_FRIEND_REQUEST_NUM - friends.Count);
        SetSize(new(WIDTH, _bg.Object.Size.Y - FRIEND_CELL_HEIGHT * missing));
        for (var i = 0; i < _friendCellList.Length; i++)
        {
            _friendCellList[i].Object.Active = i < friends.Count;
            if (i < friends.Count)
                _friendCellList[i].UpdateData(friends[i]);
        }
        // Players beyond the last cell aren't shown, only logged.
        for (var i = _friendCellList.Length; i < friends.Count; i++)
            Log.Warn($"feindCell == null index{i}");
    }

    void SetFooterButton()
    {
        _confirmButton.OnClickHandler = ExecuteSendFriendRequest;
        _cancelButton.Setup(MainButton.ButtonType.GRAY).OnClickHandler = ExecuteClosePopup;
    }
}
