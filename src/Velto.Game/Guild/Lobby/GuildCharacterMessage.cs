namespace Velto;

/// <summary>Words over a figure of the lobby, in a balloon of their size.</summary>
public class GuildCharacterMessage : GuildCharacterBalloon
{
    const float WIDEST = 420;
    static readonly Vector2 MARGIN = new(44, 30);

    [Scene]
    Label _text;

    protected override float DurationEnd => 0.1f;

    public void SetMessage(string message)
    {
        // Measured at the full width first, or the words would be broken to fit the last ones.
        _text.Object.Size = new(WIDEST, 0);
        _text.Text = message;
        var size = _text.TextSize;
        _text.Object.Size = size;
        Object.Size = size + MARGIN;
    }

    /// <inheritdoc cref="GuildCharacterBalloon.Pop"/>
    public void Show(float duration, bool loop, Action? onComplete) => Pop(duration, loop, onComplete);
}
