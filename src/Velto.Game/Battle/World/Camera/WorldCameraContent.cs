namespace Velto;

/// <summary>The camera's rig: its root follows, its pivot turns, a node below shakes, and the eye plays the short camera actions.</summary>
public class WorldCameraContent : Component
{
    protected Camera _camera = null!;
    protected InGameCameraInfo _cameraInfo = null!;
    protected CameraAction _currentCameraAction;
    SceneObject _rotateTarget = null!;
    SceneObject _shakeTr = null!;
    int _executedDelayedCallId = -1;
    int _endActionId = -1;

    public Camera Camera => _camera;
    public Vector3 CurrentPosition => Object.Position;

    /// <summary>Between the pivot and the shakes, for the camera's animations.</summary>
    public SceneObject Crane { get; private set; } = null!;

    protected SceneObject Eye => _camera.Object;

    protected override void OnWake()
    {
        _rotateTarget = new("Pivot", Object);
        Crane = new("Crane", _rotateTarget);
        _shakeTr = new("Shake", Crane);
        _camera = new SceneObject("Eye", _shakeTr).Add<Camera>();
    }

    public void SetCameraInfo(InGameCameraInfo info) => _cameraInfo = info;

    public void AddPosition(Vector3 value) => Object.Position += value;

    // ---- the pivot

    public void LateUpdateLookAt(SceneObject lookAtTarget) => _rotateTarget.LookAt(lookAtTarget.WorldPosition);

    public void KillRotateTween() => Tween.Stop(_rotateTarget);

    public Tween? Rotate(Vector3 angle, float duration = 0, Ease ease = Ease.Linear, float delay = 0)
    {
        KillRotateTween();
        if (duration > 0)
            return TurnPivot(angle, duration, ease).Delay(delay);
        _rotateTarget.WorldRotation = angle.AsTurn;
        return null;
    }

    /// <summary>One of several turns on a time line: it leaves the others alone.</summary>
    public Tween TurnPivot(Vector3 angle, float duration, Ease ease) => _rotateTarget.TurnTo(angle.AsTurn, duration, ease);

    public void ResetRotation()
    {
        KillRotateTween();
        _rotateTarget.Rotation = Quaternion.Identity;
    }

    // ---- shakes

    public void Shake(CameraShakeState state)
    {
        if (_cameraInfo.ResolveShakeInfo(state) is { duration: > 0 } info)
            Shake(info);
    }

    public void Shake(ShakeInfo info) => DelayedCall.Execute(info.delay, () => info.Shake(_shakeTr), this);

    // ---- actions

    public virtual void ExeucteCameraAction(CameraAction actionType)
    {
        if (actionType == CameraAction.NONE || InGameView.World.GetMyUser() is not { ActiveCharacter: not null } me)
            return;
        var info = _cameraInfo.ResolveCameraActionInfo(actionType);
        if (!info.isInitCharaPosition)
        {
            StopAction();
            // It takes the eye away from a character's shot, whose next request must then place it anew.
            DelayedCall.Cancel(_executedDelayedCallId);
            _currentCameraAction = CameraAction.NONE;
            MoveEye(info.pos, info.rotate.AsTurn, info.duration, info.ease, info.delay).OnDone(() => EndCameraAction(info));
            return;
        }
        DelayedCall.Cancel(_executedDelayedCallId);
        if (actionType != _currentCameraAction)
        {
            _currentCameraAction = actionType;
            StopAction();
            PlaceEyeAt(me, info);
        }
        _executedDelayedCallId = DelayedCall.Execute(info.delay + info.duration, () => EndCameraAction(info), this);
    }

    public void EndCameraAction(CameraActionInfo info)
    {
        MoveEye(Vector3.Zero, Quaternion.Identity, info.endDuration, info.endEease, info.endDelay);
        _endActionId = DelayedCall.Execute(info.endDelay + info.endDuration, () => _currentCameraAction = CameraAction.NONE, this);
    }

    public void ResetCameraAction()
    {
        // A shot that is asked for from now on must place the eye anew.
        _currentCameraAction = CameraAction.NONE;
        BringEyeHome();
    }

    protected void BringEyeHome()
    {
        Tween.Stop(Eye);
        Eye.Position = Vector3.Zero;
        Eye.Rotation = Quaternion.Identity;
    }

    public void PauseCameraMove() => Tween.Pause(Eye);

    public void RestartCameraMove() => Tween.Pause(Eye, false);

    /// <returns>The tween of its place.</returns>
    protected Tween MoveEye(Vector3 position, Quaternion rotation, float duration, Ease ease, float delay = 0)
    {
        Eye.TurnTo(rotation, duration, ease).Delay(delay);
        return Eye.MoveTo(position, duration, ease).Delay(delay);
    }

    void StopAction()
    {
        Tween.Stop(Eye);
        DelayedCall.Cancel(_endActionId);
    }

    void PlaceEyeAt(InGameUser user, CameraActionInfo info)
    {
        var front = user.Object.Forward;
        var ahead = new Vector3(front.X * info.pos.Z, info.pos.Y, front.Z * info.pos.Z);
        Eye.WorldPosition = user.GlobalPosition + ahead + front.Side * info.pos.X;
        var heading = float.RadiansToDegrees(MathF.Atan2(front.X, front.Z));
        Eye.WorldRotation = (info.rotate + Vector3.UnitY * heading).AsTurn;
    }
}
