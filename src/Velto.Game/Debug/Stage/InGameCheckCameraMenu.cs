namespace Velto.Tools;

/// <summary>The buttons for the camera and for the pace of motions.</summary>
public class InGameCheckCameraMenu : Component
{
    const float SLOW = 0.25f;

    [Scene]
    VeltoButtonBase _charaButton,
        _cameraButton,
        _moveButton,
        _lookAtButton,
        _orbitButton,
        _slowButton,
        _usualButton;

    internal void Connect(InGameCheckWorldRoot world)
    {
        _charaButton.OnClickHandler = world.ResetActiveCharaTransformInfo;
        _cameraButton.OnClickHandler = world.ResetCameraTransformInfo;
        _moveButton.OnClickHandler = world.MovableCamera;
        _lookAtButton.OnClickHandler = world.LookAtCamera;
        _orbitButton.OnClickHandler = () => world.isAutoMode = !world.isAutoMode;
        _slowButton.OnClickHandler = () => world.ChangeAnimatorSpeed(SLOW);
        _usualButton.OnClickHandler = () => world.ChangeAnimatorSpeed(1);
    }
}
