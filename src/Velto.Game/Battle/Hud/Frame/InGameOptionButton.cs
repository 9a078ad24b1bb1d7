namespace Velto;

/// <summary>The button of the battle's menu; dark while it is pressed or of no use.</summary>
public class InGameOptionButton : GestureButtonBase
{
    [Scene]
    Graphic _buttonImage;

    protected override void _OnPointerDown() => _buttonImage.Color = Color.Bytes(143, 143, 143);

    protected override void _OnPointerUp() => _buttonImage.Color = IsInteractable() ? Color.White : Color.Bytes(117, 117, 117);

    public void SetUsable(bool isUsable)
    {
        SetInteractable(isUsable);
        _OnPointerUp();
    }

    protected override void _OnClick() => HudSounds.Play(SEAudioDefine.TAP_OK_SE);
}
