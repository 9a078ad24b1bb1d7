namespace Velto;

/// <summary>The hexagonal button at the edges of screens: sort, lock, menu.</summary>
public class HexaButton : LabeledButton
{
    public enum ButtonWidth { WIDTH_156 = 156, WIDTH_240 = 240 }
    const int FONT_SIZE = 36, DEFAULT_BUTTON_HEIGHT = 132, LINE_SPACEING = -30;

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

    public HexaButton SetLabel(string? label) { Write(label); return this; }
    public HexaButton SetKerning(float character, float line) { Space(character, line); return this; }
    public HexaButton SetWidth(ButtonWidth width) => SetWidth((int)width);
    public HexaButton SetWidth(int width) { Resize(width, DEFAULT_BUTTON_HEIGHT); return this; }
    public HexaButton SetFontSize(float value) { _text.Style = _text.Style with { Size = value }; return this; }
}
