namespace Velto;

/// <summary>Keeps its object turned towards another.</summary>
public class ADV3dLookAt : Component
{
    SceneObject? _lookAtTarget;

    public void SetTarget(SceneObject? target) => _lookAtTarget = target;

    protected override void OnLateFrame()
    {
        if (_lookAtTarget.Live is { } target)
            Object.LookAt(target.WorldPosition);
    }
}
