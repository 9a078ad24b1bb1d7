namespace Velto;

/// <summary>The confirm and cancel buttons of some older popups, in three heights and nine widths.</summary>
[Spare]
public class ConfirmButton : LabeledButton
{
    public enum ButtonType
    {
        SMALL_OR,
        LARGE_OR,
        SMALL_GY,
        LARGE_GY,
        SMALL_YL,
        LARGE_YL,
        EXTRA_SMALL_YL,
    }

    public enum ButtonWidth
    {
        WIDTH_580 = 580,
        WIDTH_480 = 480,
        WIDTH_460 = 460,
        WIDTH_440 = 440,
        WIDTH_320 = 320,
        WIDTH_306 = 306,
        WIDTH_290 = 290,
        WIDTH_224 = 224,
        WIDTH_240 = 240,
    }

    ButtonType _buttonType;
    ButtonWidth _buttonWidth = ButtonWidth.WIDTH_460;

    protected override void OnWake()
    {
        base.OnWake();
        Setup(_buttonType);
    }

    public ConfirmButton Setup(ButtonType type)
    {
        _buttonType = type;
        ChangeView(type);
        return SetKerning(4);
    }

    public void ChangeView(ButtonType type)
    {
        if (!Enum.IsDefined(type))
            return;
        Dress(
            type switch
            {
                ButtonType.SMALL_OR or ButtonType.LARGE_OR => "orange",
                ButtonType.SMALL_GY or ButtonType.LARGE_GY => "gray",
                _ => "yellow",
            }
        );
        Resize(
            (int)_buttonWidth,
            type switch
            {
                ButtonType.LARGE_OR or ButtonType.LARGE_GY or ButtonType.LARGE_YL => 134,
                ButtonType.EXTRA_SMALL_YL => 62,
                _ => 98,
            }
        );
        _text.Style = _text.Style with { Size = type == ButtonType.EXTRA_SMALL_YL ? 30 : 42 };
    }

    public ConfirmButton SetLabel(string? label)
    {
        Write(label);
        return this;
    }

    public ConfirmButton SetWidth(float w)
    {
        Object.Size = Object.Size with { X = w };
        return this;
    }

    public ConfirmButton SetKerning(float value)
    {
        Space(value);
        return this;
    }
}
