namespace Velto;

/// <summary>The lenses that gather light in the weapon.</summary>
public class FunnelsWeaponController : EnhanceRing
{
    const float HEIGHT = 1.05f;

    [Scene(4)]
    EnhanceFunnelController[] _funnels;

    SceneObject[] _transforms = [];

    protected override SceneObject[] Placed => _transforms;

    protected override void OnWake()
    {
        _transforms = [.. _funnels.Select(static funnel => funnel.Object)];
        foreach (var place in _transforms)
            place.Position = new(0, HEIGHT, 0);
    }

    public void TakeBeams(SceneObject stage, string name)
    {
        foreach (var (i, funnel) in _funnels.Index())
            funnel.TakeBeam(stage.Find($"{name}_{i}"));
    }

    /// <summary>All rays at one point, which may lie anywhere on the axis of the ring.</summary>
    public void Shoot(SceneObject target)
    {
        foreach (var funnel in _funnels)
            funnel.Shoot(target.WorldPosition);
    }
}
