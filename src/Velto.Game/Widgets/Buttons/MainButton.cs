namespace Velto;

/// <summary>The large button of popups and confirmations. Orange is the one main action of a screen.</summary>
public class MainButton : LabeledButton
{
    public enum ButtonType
    {
        ORANGE,
        GRAY,
        RED,
    }

    const int FONT_SIZE = 42;
    static readonly Vector2 BUTTON_SIZE = new(468, 132);

    [Scene]
    SceneObject _shine;
    ButtonType _buttonType;

    protected override void OnWake()
    {
        base.OnWake();
        ChangeView(_buttonType);
    }

    public MainButton Setup(ButtonType type)
    {
        _buttonType = type;
        ChangeView(type);
        SetSeType(type is ButtonType.GRAY or ButtonType.RED ? SeType.CANCEL : SeType.OK);
        return this;
    }

    public void ChangeView(ButtonType type)
    {
        Dress(
            type switch
            {
                ButtonType.GRAY => "gray",
                ButtonType.RED => "red",
                _ => "orange",
            }
        );
        _text.Style = _text.Style with { Size = FONT_SIZE };
        SetKerning(4);
        Resize(BUTTON_SIZE.X, BUTTON_SIZE.Y);
        _shine.Active = type is not (ButtonType.GRAY or ButtonType.RED);
    }

    // Only what can be used shines.
    protected override void RestoreButton(float duration)
    {
        base.RestoreButton(duration);
        _shine.Alpha = LooksDisabled ? 0 : 1;
    }

    public MainButton SetLabel(string? label)
    {
        Write(label);
        return this;
    }

    public MainButton SetKerning(float value)
    {
        Space(value);
        return this;
    }
}
