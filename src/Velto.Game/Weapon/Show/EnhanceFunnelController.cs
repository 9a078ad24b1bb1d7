namespace Velto;

/// <summary>One lens, its ray, and the point at which the ray ends.</summary>
public class EnhanceFunnelController : Component
{
    const float SHOT = 0.22f;

    [Scene]
    SceneObject _beam,
        _beamTarget;

    /// <summary>One that is a unit long, along z.</summary>
    public void TakeBeam(SceneObject? ray) => ray?.Parent = _beam;

    public void Shoot(Vector3 point)
    {
        _beamTarget.WorldPosition = point;
        _beam.LookAt(point);
        _beam.Scale = new(1, 1, 0.01f);
        _beam.Active = _beamTarget.Active = true;
        _beam.ScaleTo(new Vector3(1, 1, _beamTarget.Position.Length()), SHOT);
    }
}
