namespace Velto;

/// <summary>Tells that it is pressed, each frame that it stays pressed, and that it was let go.</summary>
public class PressTrigger : Component, IPress
{
    const int FramesToRepeat = 18, FramesBetween = 3;
    public Action? Pressed, Held, Released;
    int _frames = -1;

    public void OnPointerDown(PointerEvent e)
    {
        if (!IsRunning) return;
        _frames = 0;
        Pressed.SafeInvoke();
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (_frames == 0) Held.SafeInvoke();                       // shorter than a frame still counts once
        _frames = -1;
        Released.SafeInvoke();
    }

    // A short wait after the first step, so that a tap makes one.
    protected override void OnFrame()
    {
        if (_frames < 0) return;
        if (_frames++ == 0 || _frames > FramesToRepeat && _frames % FramesBetween == 0) Held.SafeInvoke();
    }

    protected override void OnDisabled() => _frames = -1;
}
