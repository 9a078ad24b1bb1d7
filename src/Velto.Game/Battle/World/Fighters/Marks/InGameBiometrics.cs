namespace Velto;

/// <summary>A companion in battle: it hovers behind its owner's shoulder and trails after him.</summary>
public class InGameBiometrics : Component
{
    const float HOVER_HEIGHT = 0.8f;

    /// <summary>In which direction from its owner it wants to be.</summary>
    public Vector3 offset = new(0.5f, 0, -0.5f);

    // The share of the way that it covers in each frame.
    readonly float _biometricsSpeed = 0.36f;
    SceneObject? _chaseTarget;
    float _height = HOVER_HEIGHT;

    public void SetChaseTarget(SceneObject tr)
    {
        _chaseTarget = tr;
        ApplyPosition();
    }

    public void ApplyProp(SkeletonProperty? skeletonProperty) => Object.Scale = new(skeletonProperty?.originalScale ?? 1);

    public void ApplyPosition()
    {
        if (_chaseTarget.Live is not { } target)
            return;
        var goal = target.ToWorld(Vector3.Normalize(offset));
        Object.WorldPosition = Vector3.Lerp(Object.WorldPosition, goal, _biometricsSpeed) with { Y = _height };
        Object.Rotation = target.Rotation;
    }

    /// <summary>In a picture of all it would hover before somebody's face.</summary>
    public void Land() => _height = 0;

    protected override void OnLateFrame() => ApplyPosition();
}
