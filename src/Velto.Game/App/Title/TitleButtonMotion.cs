namespace Velto;

/// <summary>Rises into its place when the opening is over.</summary>
public class TitleButtonMotion : Component
{
    Vector3 _target;

    protected override void OnWake()
    {
        _target = Object.Position;
        Object.Position = _target - new Vector3(0, 20, 0);
        Object.Alpha = 0;
    }

    public void Show()
    {
        Object.MoveTo(_target, 0.35f);
        Object.FadeTo(1, 0.35f, Ease.Linear);
    }

    /// <summary>Nothing leaves the title before the screen does.</summary>
    [Spare]
    public void Hide() { }
}
