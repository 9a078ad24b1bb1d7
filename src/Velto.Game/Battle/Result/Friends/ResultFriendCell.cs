/*
 * Shows one player's character, name, rank, power and comment, and handles the tap on the request
 * button. Setup fills the cell and keeps two callbacks: one from the page that grants a free
 * place, one in the result data that receives the request. A tap asks for the place first, and
 * only a granted one changes the button.
 */
namespace Velto;

/// <summary>Another player of the battle, with the button that asks him.</summary>
public class ResultFriendCell : ResultCellBase
{
    [Scene]
    SceneObject _charaThumbParent,
        _requestButtonParent;

    [Scene]
    Label _nameText,
        _rankText,
        _totalPowerText,
        _messageText;
    IFriendData? _friendData;
    BattleResultData? _resultData;
    SubButton? _requestButton;
    Func<bool>? _isEnableRequestFriendFunc;

    public void Setup(BattleResultData resultData, IFriendData friendData, Func<bool>? isEnableRequestFriendFunc)
    {
        _resultData = resultData;
        _friendData = friendData;
        _isEnableRequestFriendFunc = isEnableRequestFriendFunc;
        var factory = CommonUIFactory.Instance;
        // A player without a leader character gets no thumbnail; the texts and the button are
        // still set up.
        if (friendData.LeaderCharacter is { } leader)
            factory.CreateCharaThumb(new(leader, CharaThumbData.Size.SIZE_240, CharaThumbData.Mode.LEVEL), _charaThumbParent, null);
        _nameText.Text = friendData.Name;
        _rankText.Write(friendData.Rank);
        _totalPowerText.Write(friendData.TotalPower);
        _messageText.Text = friendData.Comment;
        _requestButton = factory.CreateSubButton(
            SubButton.ButtonType.ORANGE,
            _requestButtonParent,
            SubButton.ButtonWidth.WIDTH_312,
            I18nHelper.Get("FRIEND_REQUEST")
        );
        _requestButton.OnClickHandler = OnFriendRequestButton;
    }

    public void OnFriendRequestButton()
    {
        // Invoking this uses up a place when it returns true. A missing function counts as a
        // refusal, and the button then stays as it was.
        if (_isEnableRequestFriendFunc?.Invoke() == true)
        {
            _requestButton!.DisableView = true;
            // Without this, a second tap on the same player would use up another place.
            _requestButton.DisableTap();
            _requestButton.SetLabel(I18nHelper.Get("FRIEND_REQUEST_DONE"));
        }
        // Also without room: whoever keeps the list says so.
        _resultData?.addFriendRequestList?.Invoke(_friendData!);
    }

    public void SetEnableButton(bool enabled) => _requestButton?.Button.Enabled = enabled;
}
