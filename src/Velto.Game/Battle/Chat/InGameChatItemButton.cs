namespace Velto;

/// <summary>Something to send: gives way under the finger, and is pale for a moment after anything was sent.</summary>
public abstract class InGameChatItemButton : GestureButtonBase
{
    const float PressedScale = 0.8f,
        PressTime = 0.1f,
        LockedAlpha = 0.5f;

    [Scene]
    SceneObject _face;

    public SceneObject RectTransform => Object;

    public bool IsEnable() => IsInteractable();

    public void SetUsable(bool isUsable)
    {
        SetInteractable(isUsable);
        _face.Alpha = isUsable ? 1 : LockedAlpha;
    }

    protected override void _OnPointerDown()
    {
        if (IsEnable())
            _face.ScaleTo(PressedScale, PressTime);
    }

    // Also when locked: the tap that has just ended is what locked it.
    protected override void _OnPointerUp()
    {
        Tween.Stop(_face);
        _face.ScaleTo(1, PressTime);
    }
}
