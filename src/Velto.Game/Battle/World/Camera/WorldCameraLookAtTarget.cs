namespace Velto;

/// <summary>The unseen point that the camera faces.</summary>
public class WorldCameraLookAtTarget : Component
{
    Vector3 _lookAtTargetOffsetPosition;
    SceneObject? _chaseTarget;
    InGameCameraInfo _cameraInfo = null!;
    TargetUserInfo _targetEnemyInfo;
    CameraState _state;

    public SceneObject SelfTransform => Object;

    public void SetCameraInfo(InGameCameraInfo info) => _cameraInfo = info;

    public void SetTargetEnemy(TargetUserInfo info) => _targetEnemyInfo = info;

    public void ChangeState(CameraState state) => _state = state;

    public void SetChaseObject(SceneObject target, Vector3 offset)
    {
        _chaseTarget = target;
        _lookAtTargetOffsetPosition = offset;
    }

    public void StopChase() => _chaseTarget = null;

    public void UpdateFrame()
    {
        if (_chaseTarget.Live is { } target)
            Move(target.WorldPosition + _lookAtTargetOffsetPosition);
    }

    public void UpdateBattleFrame()
    {
        if (InGameView.World.GetMyActiveCharacter()?.Content is { } model)
            Move(_targetEnemyInfo.position with { Y = _cameraInfo.ResolveLookAtY(_targetEnemyInfo.size, model.SkeletonType) });
    }

    public void UpdateExBossWaveStart()
    {
        if (ExBossFront.TryGet(static property => property.exBossWaveStartCameraLookAtOffSet, out var front))
            Move(front);
    }

    /// <summary>One step only, which covers a part of the way.</summary>
    public void Move(Vector3 pos) => Object.Position = Vector3.Lerp(Object.Position, pos, _cameraInfo.ResolveLookAtSpeed(_state));
}
