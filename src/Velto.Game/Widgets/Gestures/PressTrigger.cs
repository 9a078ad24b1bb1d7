namespace Velto;

/// <summary>Tells that it is pressed, again and again that it stays pressed, and that it was let go.</summary>
public class PressTrigger : Component, IPress
{
    // A wait after the first step, so that a tap makes one.
    const int FramesToRepeat = 18;

    public Action? Pressed,
        Held,
        Released;
    public int FramesBetween = 1;

    int _frames = -1,
        _nextStep;

    public void OnPointerDown(PointerEvent e)
    {
        if (!IsRunning)
            return;
        _frames = _nextStep = 0;
        Pressed?.Invoke();
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (_frames == 0)
            Held?.Invoke(); // shorter than a frame still counts once
        _frames = -1;
        Released?.Invoke();
    }

    protected override void OnFrame()
    {
        if (_frames < 0 || _frames++ < _nextStep)
            return;
        Held?.Invoke();
        _nextStep += _nextStep == 0 ? FramesToRepeat : FramesBetween;
    }

    protected override void OnDisabled() => _frames = -1;
}
