namespace Velto;

/// <summary>Opens the chat's panel; grey while there is no line.</summary>
public class InGameChatButton : GestureButtonBase
{
    static readonly Color DISABLED_COLOR = Color.Bytes(117, 117, 117),
        DOWN_COLOR = Color.Bytes(143, 143, 143);

    [Scene]
    Image _btnImage;
    bool _hasLine;

    public SceneObject CachedTr => Object;
    public bool IsEnable { get; private set; }

    public void SetEnabled(bool isEnable)
    {
        _hasLine = isEnable;
        Light(isEnable);
    }

    protected override void OnEnabled() => Light(_hasLine);

    protected override void OnDisabled() => Light(false);

    void Light(bool isEnable)
    {
        IsEnable = isEnable;
        _btnImage.Color = isEnable ? Color.White : DISABLED_COLOR;
    }

    protected override void _OnPointerDown() => Tint(DOWN_COLOR);

    protected override void _OnPointerUp() => Tint(Color.White);

    void Tint(Color color)
    {
        if (IsEnable)
            _btnImage.Color = color;
    }
}
