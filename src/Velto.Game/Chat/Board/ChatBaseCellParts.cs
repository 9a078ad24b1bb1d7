using System.Globalization;

namespace Velto;

/// <summary>A text in a balloon that fits it, or a stamp.</summary>
public class ChatBaseCellParts : ChatCellParts
{
    public const float MAX_BALLOON_WIDTH = 690,
        OFFSET_TIME_TEXT_POSISION = 120,
        OFFSET_HEIGHT = 117;
    const float STAMP_HEIGHT = 420,
        PADDING = 28;

    [Scene]
    Label _stampTimeText;

    [Scene]
    VeltoRawImage _stampImage;

    public ChatMessageType Type
    {
        get;
        set
        {
            field = value;
            SetStampActive(value == ChatMessageType.STAMP);
            SetMessageActive(value != ChatMessageType.STAMP);
        }
    }

    public override float ContentHeight => Type == ChatMessageType.NORMAL ? _messageText.TextSize.Y + OFFSET_HEIGHT : STAMP_HEIGHT;

    public override void UpdateData(ChatMessageData data, IChatBoardAction? action)
    {
        Type = data.MessageType;
        base.UpdateData(data, action);
        UpdateTime(data.Time);
        if (Type == ChatMessageType.STAMP)
            UpdateStamp(data.StampId);
    }

    public void UpdateTime(DateTime time) =>
        _timeText.Text = _stampTimeText.Text = DateUtils.ToLocal(time).ToString("HH:mm", CultureInfo.InvariantCulture);

    public void UpdateStamp(string? stampId)
    {
        if (!string.IsNullOrEmpty(stampId))
            _stampImage.UpdateStamp(stampId);
    }

    public override void UpdateMessage(string? message)
    {
        _messageText.Wrap = false;
        _messageText.Text = message ?? "";
        var size = _messageText.TextSize;
        if (size.X > MAX_BALLOON_WIDTH)
        {
            _messageText.Object.Size = new(MAX_BALLOON_WIDTH, size.Y);
            _messageText.Wrap = true;
            size = _messageText.TextSize with { X = MAX_BALLOON_WIDTH };
        }
        _messageText.Object.Size = size;
        _balloon.Size = size + new Vector2(2 * PADDING, 2 * PADDING - 14);
        var time = _timeText.Object;
        var beside = MathF.Abs(_balloon.Offset.X) + _balloon.Size.X + 14;
        time.Offset = new(IsMine ? -beside : beside, _balloon.Offset.Y - _balloon.Size.Y + time.Size.Y + 4);
    }

    public void SetMessageActive(bool active) => _balloon.Active = _tail.Active = _timeText.Object.Active = active;

    public void SetStampActive(bool active) => _stampImage.Object.Active = _stampTimeText.Object.Active = active;
}
