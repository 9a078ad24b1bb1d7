namespace Velto;

/// <summary>What a player says beside his line, for a second.</summary>
public class InGameResultChatMessage : Component
{
    const int LEAST_WIDTH = 84,
        LETTER_WIDTH = 15,
        PADDING = 54,
        ROOM = 450;

    [Scene]
    Label _text;
    Vector2 _startPos;
    Tween? _tween;

    protected override void OnWake() => _startPos = Object.Offset;

    public void Show(string message, bool isMvp)
    {
        UpdateWidth(message, isMvp);
        _text.Text = message;
        _tween?.Finish();
        Object.Offset = _startPos;
        HudSounds.Play(SEAudioDefine.INGAME_STAMP);
        _tween = new Sequence()
            .For(Object)
            .At(0, Object.FadeTo(1, 0.1f))
            .At(0, Object.MoveXTo(_startPos.X - 10, 0.2f))
            .At(1, Object.FadeTo(0, 0.1f));
    }

    // It grows to the left, and leaves room for the mark of the best player.
    void UpdateWidth(string message, bool isMvp)
    {
        var letters = StringUtils.ASCIICount(message);
        if (letters < 3)
        {
            Object.SetWidth(LEAST_WIDTH);
            return;
        }
        Object.SetWidth(LETTER_WIDTH * letters + PADDING);
        _startPos = Object.Offset with { X = (ROOM - LETTER_WIDTH * letters) / 2 - (isMvp ? 560 : 480) };
    }
}
