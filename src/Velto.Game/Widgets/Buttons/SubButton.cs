namespace Velto;

/// <summary>The middle button of screens, in five widths.</summary>
public class SubButton : LabeledButton
{
    public enum ButtonType
    {
        ORANGE,
        GRAY,
        BLUE,
    }

    public enum ButtonWidth
    {
        WIDTH_910 = 910,
        WIDTH_444 = 444,
        WIDTH_312 = 312,
        WIDTH_288 = 288,
        WIDTH_222 = 222,
    }

    public const int DEFAULT_HEIGHT = 96;
    const int FONT_SIZE = 42;

    ButtonType _buttonType;

    protected override void OnWake()
    {
        base.OnWake();
        Paint(_buttonType); // not its letters: somebody may have sized them already
    }

    public SubButton Setup(ButtonType type)
    {
        _buttonType = type;
        ChangeView(type);
        SetSeType(type == ButtonType.GRAY ? SeType.CANCEL : SeType.OK);
        return this;
    }

    public void ChangeView(ButtonType type)
    {
        Paint(type);
        SetFontSize(FONT_SIZE);
        SetKerning(0);
    }

    void Paint(ButtonType type) =>
        Dress(
            type switch
            {
                ButtonType.GRAY => "gray",
                ButtonType.BLUE => "blue",
                _ => "orange",
            }
        );

    public SubButton SetLabel(string? label)
    {
        Write(label);
        return this;
    }

    public SubButton SetKerning(float value)
    {
        Space(value);
        return this;
    }

    public SubButton SetWidth(ButtonWidth width) => SetWidth((int)width);

    public SubButton SetWidth(int width)
    {
        Resize(width, DEFAULT_HEIGHT);
        return this;
    }

    public void SetFontSize(int size) => _text.Style = _text.Style with { Size = size };
}
