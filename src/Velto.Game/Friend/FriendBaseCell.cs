namespace Velto;

/// <summary>Another player as a plain row that does nothing when it is tapped.</summary>
[Spare(typeof(FriendCell))]
public class FriendBaseCell : TableCell
{
    public static readonly Vector2 DefaultSize = new(1044, 310);

    [Scene]
    SceneObject _thumbContainer,
        _footerContainer;

    [Scene]
    Label _nameText,
        _rankText,
        _totalPowerText,
        _accessTimeText,
        _messageText;

    public static Vector2 Size(IFriendData? data) => DefaultSize;

    public void Setup(IFriendData data)
    {
        _rankText.Write(data.Rank);
        _totalPowerText.Write(data.TotalPower);
        _nameText.Text = data.Name;
        _messageText.Text = data.Comment;
        _accessTimeText.Text = $"{data.AccessTime}";
        _thumbContainer.DestroyChildren();
        if (data.LeaderCharacter is { } leader)
            CommonUIFactory.Instance.CreateCharaThumb(
                new(leader, CharaThumbData.Size.SIZE_240, CharaThumbData.Mode.LEVEL),
                _thumbContainer,
                null
            );
        SetShowProfileLink();
    }

    void SetShowProfileLink() => Object.Get<VeltoButtonBase>()?.OnClickHandler = static () => { };

    public void SetupAction(IFriendBaseCellAction action) { }
}
