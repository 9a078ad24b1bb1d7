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
        Object.WorldPosition = Vector3.Lerp(Object.WorldPosition, goal, _biometricsSpeed) with { Y = HOVER_HEIGHT };
        Object.Rotation = target.Rotation;
    }

    protected override void OnLateFrame() => ApplyPosition();
}
