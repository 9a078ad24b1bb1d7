namespace Velto;

/// <summary>The button of the battle's menu; dark while it is pressed.</summary>
public class InGameOptionButton : GestureButtonBase
{
    [Scene]
    Graphic _buttonImage;

    protected override void _OnPointerDown() => _buttonImage.Color = Color.Bytes(143, 143, 143);

    protected override void _OnPointerUp() => _buttonImage.Color = Color.White;

    protected override void _OnClick() => HudSounds.Play(SEAudioDefine.TAP_OK_SE);
}
