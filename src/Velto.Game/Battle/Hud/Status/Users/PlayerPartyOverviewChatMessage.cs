namespace Velto;

/// <summary>Another player's phrase, beside his row.</summary>
public class PlayerPartyOverviewChatMessage : BaseUserStatusChatMessage
{
    const int WIDEST = 450,
        WIDEST_X = 410;
    static readonly Vector2 PUSH = new(10, 0);

    public override void Show(string message) => Pop(message, PUSH);

    /// <summary>Its left edge stays where it is.</summary>
    public override void UpdateWidth(string message)
    {
        var count = StringUtils.ASCIICount(message);
        FitWidth(count);
        _startPos = new(WIDEST_X - (WIDEST - UNIT_WIDTH * (IsShort(count) ? 2 : count)) / 2, Object.Offset.Y);
    }
}
