namespace Velto;

/// <summary>The sign of one gear: drops into its place and goes.</summary>
public class ChainSkillGearBase : Component
{
    [Scene]
    protected Image _gear;
    Sprite? _sprite;

    protected override void OnWake()
    {
        _gear.Sprite = _sprite;
        _gear.UseNativeSize();
    }

    public virtual void Init()
    {
        StopRoutines();
        _gear.Object.Active = false;
    }

    public virtual void Show() => Run(_Show());

    protected virtual async Routine _Show()
    {
        _gear.Object.Active = true;
        _gear.Object.Scale = new(2);
        _gear.Object.ScaleTo(1, 0.3f, Ease.OutCubic);
        await Wait.Seconds(1.2f);
        _gear.Object.Active = false;
    }
}
