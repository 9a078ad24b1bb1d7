namespace Velto;

/// <summary>The hexagonal button at the edges of screens: sort, lock, menu.</summary>
public class HexaButton : LabeledButton
{
    public enum ButtonWidth
    {
        WIDTH_156 = 156,
        WIDTH_240 = 240,
    }

    const int FONT_SIZE = 36,
        DEFAULT_BUTTON_HEIGHT = 132,
        LINE_SPACEING = -30,
        CaptionSize = 28;

    [Scene]
    Image _icon;

    protected override void OnWake()
    {
        base.OnWake();
        _text.Color = Color.White;
        SetKerning(0, LINE_SPACEING);
    }

    public HexaButton Setup(string? label)
    {
        _text.Color = Color.White;
        SetLabel(label);
        SetFontSize(FONT_SIZE);
        SetKerning(0, LINE_SPACEING);
        return this;
    }

    /// <summary>A glyph above the label, which becomes a small caption.</summary>
    public HexaButton SetIcon(Sprite icon)
    {
        _icon.Sprite = icon;
        _icon.Enabled = true;
        _text.Object.Offset = new(0, -28);
        return SetFontSize(CaptionSize);
    }

    public HexaButton SetLabel(string? label)
    {
        Write(label);
        return this;
    }

    public HexaButton SetKerning(float character, float line)
    {
        Space(character, line);
        return this;
    }

    public HexaButton SetWidth(ButtonWidth width) => SetWidth((int)width);

    public HexaButton SetWidth(int width)
    {
        Resize(width, DEFAULT_BUTTON_HEIGHT);
        return this;
    }

    public HexaButton SetFontSize(float value)
    {
        _text.Style = _text.Style with { Size = value };
        return this;
    }
}
