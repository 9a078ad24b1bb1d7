namespace Velto;

/// <summary>The player's own phrase, over his head.</summary>
public class FieldMyChatMessage : BaseUserStatusChatMessage
{
    static readonly Vector2 OVER_HEAD = new(0, 35),
        RISE = new(0, 10);

    public override void Show(string message) => Pop(message, RISE);

    public override void UpdateWidth(string message) => FitWidth(StringUtils.ASCIICount(message));

    public void UpdatePosition(Vector2 pos) => _startPos = pos + OVER_HEAD;
}
