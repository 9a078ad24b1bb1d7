namespace Velto;

/// <summary>A bubble that shows a player's phrase for a second.</summary>
public class BaseUserStatusChatMessage : Component
{
    const int SHORT_COUNT = 3;
    const float FADE_DURATION = 0.1f,
        MOVE_DURATION = 0.2f,
        STAY_DURATION = 1,
        SHORT_WIDTH = 84;
    protected const int UNIT_WIDTH = 15;
    const int EDGES = 54;

    [Scene]
    protected Label _text;

    protected Vector2 _startPos;
    Tween? _tween;

    protected override void OnWake() => _startPos = Object.Offset;

    public virtual void Show(string message) { }

    public virtual void UpdateWidth(string message) { }

    protected static bool IsShort(int count) => count < SHORT_COUNT;

    protected void FitWidth(int count) => Object.SetWidth(IsShort(count) ? SHORT_WIDTH : UNIT_WIDTH * count + EDGES);

    protected void Pop(string message, Vector2 by)
    {
        UpdateWidth(message);
        _text.Text = message;
        _tween?.Finish();
        Object.Offset = _startPos;
        HudSounds.Play(SEAudioDefine.INGAME_STAMP);
        _tween = new Sequence()
            .At(0, Object.FadeTo(1, FADE_DURATION))
            .At(0, Object.MoveTo(_startPos + by, MOVE_DURATION))
            .At(STAY_DURATION, Object.FadeTo(0, FADE_DURATION));
    }
}
