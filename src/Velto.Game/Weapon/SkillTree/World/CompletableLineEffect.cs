namespace Velto;

/// <summary>A flare that flies from a node's parent to the node, again and again: this way can be gone.</summary>
public class CompletableLineEffect : Component
{
    [Scene]
    Template<SkillTreeFlare> _flare;

    readonly float _duration = 1.6f;
    SkillTreeFlare? _flareEffect;
    Vector3 _endPoint;

    public void Setup(SceneObject parent, Vector3 end)
    {
        if (_flareEffect.Live is not null)
            return;
        _flareEffect = _flare.Create(parent);
        _endPoint = end;
        Move();
    }

    public void Move()
    {
        if (_flareEffect.Live is not { } flare)
            return;
        var way = flare.Object.Parent!.ToLocal(_endPoint);
        flare.Object.Angle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        flare.Object.MoveTo(way, _duration).Repeat();
    }

    public void Stop()
    {
        _flareEffect.Live?.Object.Destroy();
        _flareEffect = null;
    }
}
