namespace Velto.OutGame.LabyrinthMap;

/// <summary>The door of a floor, dark while it is closed.</summary>
public class LabyrinthMapCellButton : VeltoButtonBase
{
    const float DARKNESS = 0.65f;

    [Scene]
    Image _disableCover;

    protected override void _OnPointerDown(PointerEvent e) => Object.Alpha = 0.5f;

    protected override void _OnPointerUp(PointerEvent e) => Object.Alpha = 1;

    protected override void _EnableTap() => _disableCover.Object.Active = false;

    protected override void _DisableTap()
    {
        Tween.Stop(_disableCover.Object); // it may have been opening
        // Over all that the floor shows.
        _disableCover.Object.Index = Object.Children.Count;
        _disableCover.Object.Active = true;
        _disableCover.Object.Alpha = DARKNESS;
    }

    public async Routine ToEnableAnimation()
    {
        _DisableTap();
        await _disableCover.Object.FadeTo(0, 1);
    }
}
