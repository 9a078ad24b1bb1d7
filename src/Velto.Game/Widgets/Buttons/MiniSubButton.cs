namespace Velto;

/// <summary>The small button of rows and lists.</summary>
public class MiniSubButton : LabeledButton
{
    public enum ButtonType
    {
        ORANGE,
        GRAY,
        BLUE,
    }

    public enum ButtonWidth
    {
        WIDTH_210 = 210,
        WIDTH_288 = 288,
    }

    const int DEFAULT_BUTTON_HEIGHT = 72;

    ButtonType _buttonType;

    protected override void OnWake()
    {
        base.OnWake();
        SetType(_buttonType);
    }

    public MiniSubButton SetType(ButtonType type)
    {
        _buttonType = type;
        Dress(
            type switch
            {
                ButtonType.GRAY => "gray",
                ButtonType.BLUE => "blue",
                _ => "orange",
            }
        );
        return this;
    }

    public MiniSubButton Setup(ButtonType type)
    {
        SetType(type);
        SetSeType(type == ButtonType.GRAY ? SeType.SELECT : SeType.OK);
        return this;
    }

    public MiniSubButton SetLabel(string? label)
    {
        Write(label);
        return this;
    }

    public MiniSubButton SetKerning(float value)
    {
        Space(value);
        return this;
    }

    public MiniSubButton SetWidth(ButtonWidth width) => SetWidth((int)width);

    public MiniSubButton SetWidth(int width)
    {
        Resize(width, DEFAULT_BUTTON_HEIGHT);
        return this;
    }

    public MiniSubButton SetFontSize(int size)
    {
        _text.Style = _text.Style with { Size = size };
        return this;
    }
}
