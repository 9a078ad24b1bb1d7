namespace Velto;

/// <summary>Another player as a row of a list; an open request has its buttons below.</summary>
public class FriendCell : TableCell
{
    public const float CELL_WIDTH = 1020,
        CELL_HEIGHT = 300,
        CELL_HEIGHT_HAS_BUTTON = 409,
        FOOTER_BUTTON_RIGHT_X = 324,
        FOOTER_BUTTON_LEFT_X = -7;
    const float GAP = 7;

    [Scene]
    SceneObject _thumbContainer,
        _footerContainer;

    [Scene]
    Label _nameText,
        _rankText,
        _totalPowerText,
        _accessTimeText,
        _messageText;

    [Scene]
    VeltoButtonBase _button;
    FriendTabType _type;
    IFriendCellDelegate? _action;
    VeltoButtonBase? _approve,
        _reject,
        _cancel;
    CharaThumb? _thumb;

    public IFriendData Data { get; private set; } = new FriendData();

    /// <param name="action">Without one the row takes no taps.</param>
    public void Setup(FriendTabType type, IFriendData data, IFriendCellDelegate? action)
    {
        _type = type;
        _action = action;
        UpdateData(data);
        _button.SetSeType(VeltoButtonBase.SeType.OK);
        _button.OnClickHandler = ShowDetail;
    }

    public void UpdateData(IFriendData data)
    {
        Data = data;
        _rankText.Write(data.Rank);
        _totalPowerText.Write(data.MaxTotalPower);
        _nameText.Text = data.Name;
        _messageText.Text = data.Comment;
        _accessTimeText.Text = DateTimeStringUtils.GetFeedingDate(data.AccessTime);
        _button.Object.Touchable = _action is not null;
        // A row is used again: it must not keep the face of who stood here before.
        _thumbContainer.Active = data.LeaderCharacter is not null;
        if (data.LeaderCharacter is { } leader)
            UpdateThumb(new(leader, CharaThumbData.Size.SIZE_240, CharaThumbData.Mode.LEVEL));
        SetFooterButton();
    }

    public void UpdateThumb(CharaThumbData data)
    {
        if (_thumb.Live is { } thumb)
        {
            thumb.UpdateData(data, null);
            return;
        }
        data.mode = CharaThumbData.Mode.LEVEL;
        _thumb = CommonUIFactory.Instance.CreateCharaThumb(data, _thumbContainer, null);
        _thumb.Button!.OnClickHandler = ShowDetail;
        _thumb.Button.OnLongClickHandler = ShowDetail;
    }

    public void SetFooterButton()
    {
        if (_type == FriendTabType.UNAPPROVED)
            SetupUnApprovedView();
        else if (_type == FriendTabType.PENDING)
            SetupPendingView();
        else
            SetupFriendView();
    }

    public void SetupFriendView() => SetRowHeight(CELL_HEIGHT);

    public void SetupPendingView()
    {
        SetRowHeight(CELL_HEIGHT_HAS_BUTTON);
        _cancel = _cancel.Live ?? CreateButton(SubButton.ButtonType.GRAY, "FRIEND_BUTTON_CANCEL", FOOTER_BUTTON_RIGHT_X, Cancel);
    }

    public void SetupUnApprovedView()
    {
        SetRowHeight(CELL_HEIGHT_HAS_BUTTON);
        _approve = _approve.Live ?? CreateButton(SubButton.ButtonType.ORANGE, "ACCEPT", FOOTER_BUTTON_RIGHT_X, Approve);
        _reject = _reject.Live ?? CreateButton(SubButton.ButtonType.GRAY, "DENY", FOOTER_BUTTON_LEFT_X, Reject);
    }

    // A list may give the row more room than it fills.
    void SetRowHeight(float height)
    {
        Object.SetHeight(height);
        _button.Object.SetHeight(height - 2 * GAP);
    }

    SubButton CreateButton(SubButton.ButtonType type, string labelKey, float x, Action onTapped)
    {
        var button = CommonUIFactory.Instance.CreateSubButton(
            type,
            _footerContainer,
            SubButton.ButtonWidth.WIDTH_312,
            I18nHelper.Get(labelKey)
        );
        button.Object.Offset = new(x, 0);
        button.SetSeType(VeltoButtonBase.SeType.OK);
        button.OnClickHandler = onTapped;
        return button;
    }

    public void Approve() => _action?.OnApprove(Data);

    public void Reject() => _action?.OnReject(Data);

    public void Cancel() => _action?.OnCancel(Data);

    public void ShowDetail() => _action?.OnShowDetail(Data);
}
