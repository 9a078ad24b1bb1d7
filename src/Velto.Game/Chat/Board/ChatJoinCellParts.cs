namespace Velto;

/// <summary>A few words, and below them a frame with something to join.</summary>
public abstract class ChatJoinCellParts : ChatCellParts
{
    const float AROUND_BALLOON = 54;

    [Scene]
    MiniSubButton _joinButton;

    /// <summary>What stands there when the sender has written nothing.</summary>
    protected abstract string EmptyMessage { get; }

    /// <summary>What the row needs besides the words.</summary>
    protected abstract float OffsetHeight { get; }

    public override float ContentHeight => _messageText.TextSize.Y + OffsetHeight;

    protected override void OnWake()
    {
        base.OnWake();
        _joinButton.OnClickHandler = OnClickJoinBotton;
    }

    public override void UpdateMessage(string? message)
    {
        _messageText.Text = string.IsNullOrEmpty(message) ? EmptyMessage : message;
        _messageText.Object.Size = new(ChatBaseCellParts.MAX_BALLOON_WIDTH, _messageText.TextSize.Y);
        _balloon.Size = _balloon.Size with { Y = ContentHeight - AROUND_BALLOON };
    }

    public override void UpdateData(ChatMessageData data, IChatBoardAction? action)
    {
        base.UpdateData(data, action);
        UpdataTimeStamp(data.Time);
    }

    public void UpdataTimeStamp(DateTime time) => _timeText.Text = DateTimeStringUtils.GetShortTimeString(DateUtils.ToLocal(time));

    public void EnableJoinButton() => _joinButton.EnableTap();

    public void DisableJoinButton() => _joinButton.DisableTap();

    public abstract void OnClickJoinBotton();
}
