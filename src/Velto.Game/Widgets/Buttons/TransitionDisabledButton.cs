namespace Velto;

/// <summary>A button that doesn't move or flash when it is touched.</summary>
[Spare]
public class TransitionDisabledButton : VeltoButtonBase
{
    protected override void _OnPointerDown(PointerEvent e) { }

    protected override void _OnPointerUp(PointerEvent e) { }

    protected override void _OnClick() { }

    protected override void _OnLongClick() { }
}
