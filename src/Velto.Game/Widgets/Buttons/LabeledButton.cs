namespace Velto;

/// <summary>Base of the buttons with a plate and a caption that dims while they are pressed.</summary>
public abstract class LabeledButton : VeltoButtonBase
{
    protected const float ACTIVE_ALPHA = 1,
        INACTIVE_ALPHA = 0.6f;
    protected static readonly Color CONFIRM_DISABLE_COLOR = Color.Bytes(119, 119, 119);

    [Scene]
    protected Label _text;

    [Scene]
    protected Image _bg;

    Color? _edge;

    protected override void _OnPointerDown(PointerEvent e)
    {
        base._OnPointerDown(e);
        _text.Alpha = INACTIVE_ALPHA;
    }

    protected override void _OnPointerUp(PointerEvent e)
    {
        RestoreButton(0.5f);
        _text.Alpha = ACTIVE_ALPHA;
    }

    protected override void _EnableTap()
    {
        RestoreButton(0);
        _text.Alpha = ACTIVE_ALPHA;
    }

    protected override void _DisableTap()
    {
        RestoreButton(0);
        foreach (var target in _animationTargetList)
            if (target != _text)
                target.Color = CONFIRM_DISABLE_COLOR;
    }

    // Grey letters could not be read on a grey plate.
    protected override Color ColorOf(VeltoButtonBaseAnimationTargetInfo info, Color multiplier) =>
        info.Target == _text && multiplier == DisableColor ? Color.White with { A = INACTIVE_ALPHA } : base.ColorOf(info, multiplier);

    protected override void RestoreButton(float duration)
    {
        base.RestoreButton(duration);
        ShadeEdge();
    }

    // Or it would glow on the darkened plate.
    void ShadeEdge()
    {
        if (_edge is { } edge)
            _text.Style = _text.Style with { OutlineColor = LooksDisabled ? edge * DisableColor : edge };
    }

    // The edge of the letters has the colour of the plate, so both change together.
    protected void Dress(string colour)
    {
        _bg.Sprite = Sprite.Named($"btn_{colour}");
        _text.Style = TextStyle.Named($"btn_{colour}") with { Size = _text.Style.Size, LetterGap = _text.Style.LetterGap };
        _edge = _text.Style.OutlineColor;
        ShadeEdge();
    }

    protected void Write(string? label)
    {
        if (label is not null)
            _text.Text = label;
    }

    // The designs give the space between letters in hundredths of their size.
    protected void Space(float value, float line = 0) =>
        _text.Style = _text.Style with { LetterGap = value * _text.Style.Size / 100, LineGap = line * _text.Style.Size / 100 };

    protected void Resize(float width, float height) => Object.Size = new(width, height);
}
