namespace Velto;

/// <summary>Films the battle. Its state decides where two unseen points go: the rig follows the one and faces the other.</summary>
/// <remarks>Places of the world and of the points are mixed, so it must stand at the origin, not turned and not scaled.</remarks>
public class WorldCamera : InGameViewModuleBase, ICameraHelper
{
    public enum CameraAnimType
    {
        NONE,
        MY_USER_POSITION,
    }

    const string IDLE = "Idle",
        QUEST_RESULT = "QuestResult";
    const float RESULT_CRANE_SECONDS = 3.2f;
    static readonly Vector3 ResultCraneStart = new(0.9f, -0.35f, 1.5f),
        ResultCraneStartAngle = new(-9, -20, 0);

    static InGameWorldFacade World => InGameView.World;

    [Scene]
    protected WorldCameraContent _worldCamera;

    [Scene]
    protected WorldCameraPositionTarget _positionTarget;

    [Scene]
    protected WorldCameraLookAtTarget _lookAtTarget;

    [Scene]
    Animator _animator;

    protected InGameCameraInfo _cameraInfo = null!;
    protected CameraState _currentState;
    protected float _worldCameraSpeed = 0.4f;
    bool _enableLookAtTarget = true;
    bool _isAutoMode;
    Sequence? _waveResultSeq;

    public CameraState CurrentState => _currentState;

    /// <summary>Something hides the whole field, which then isn't drawn.</summary>
    public bool IsCovered { get; set; }

    public virtual Camera ActiveCamera =>
        _currentState == CameraState.SPECIAL ? SpecialSkillManager.Instance.SpecialCamera.ActiveCamera : _worldCamera.Camera;

    public bool EnableLookAtTarget
    {
        get => _enableLookAtTarget;
        set
        {
            _enableLookAtTarget = value;
            if (value)
                _worldCamera.KillRotateTween();
        }
    }

    bool IsBehindPlayer =>
        _currentState is CameraState.BATTLE or CameraState.WAVE_START or CameraState.CHANGE_TARGET or CameraState.EXBOSS_WAVE_BATTLE;

    protected virtual InGameCameraInfo CreateCameraInfo() => BattleShots.Create();

    protected override void OnWake()
    {
        EffectViewManager.Instance.CameraHelper = this;
        _cameraInfo = CreateCameraInfo();
        _positionTarget.SetCameraInfo(_cameraInfo);
        _lookAtTarget.SetCameraInfo(_cameraInfo);
        _worldCamera.SetCameraInfo(_cameraInfo);
        _animator.Name(IDLE, () => Crane(Vector3.Zero, Vector3.Zero, seconds: 0));
        _animator.Name(QUEST_RESULT, () => Crane(ResultCraneStart, ResultCraneStartAngle, RESULT_CRANE_SECONDS));
        ShellCameras.Film(Object.Parent!, _worldCamera.Camera.Object, _cameraInfo.fieldOfView);
        MoveCamera(_cameraInfo.ResolveWaveInfo(1).startPos);
        _worldCamera.AddPosition(_positionTarget.CurrentPosition);
    }

    protected override void OnDestroyed()
    {
        if (EffectViewManager.HasInstance() && ReferenceEquals(EffectViewManager.Instance.CameraHelper, this))
            EffectViewManager.Instance.CameraHelper = null;
    }

    protected override void OnFrame()
    {
        if (IsBehindPlayer)
        {
            _positionTarget.UpdateBattleFrame();
            _lookAtTarget.UpdateBattleFrame();
        }
        else if (_currentState == CameraState.EXBOSS_WAVE_START)
        {
            _positionTarget.UpdateTargetEnemyFront();
            _lookAtTarget.UpdateExBossWaveStart();
        }
        UpdateMyUserTarget();
        _lookAtTarget.UpdateFrame();
        ChaseWorldCameraPositionTarget();
    }

    protected override void OnLateFrame()
    {
        // Under a special skill's camera it would draw the whole world for nothing.
        _worldCamera.Camera.Enabled = !IsCovered && (ActiveCamera == _worldCamera.Camera || !ActiveCamera.IsRunning);
        if (_enableLookAtTarget)
            _worldCamera.LateUpdateLookAt(_lookAtTarget.SelfTransform);
    }

    // ---- states

    public bool CheckChangableState(CameraState tryState, CameraChangeStateInfo? info = null)
    {
        if (info is { isEnforce: true })
            return true;
        return tryState != _currentState && !(tryState == CameraState.BATTLE && _currentState == CameraState.WAVE_RESULT);
    }

    public virtual bool TryChangeCameraState(CameraState state, CameraChangeStateInfo? info = null)
    {
        if (!CheckChangableState(state, info))
            return false;
        EnableLookAtTarget = true;
        ResetCameraMotion();
        switch (state)
        {
            case CameraState.BATTLE or CameraState.CHANGE_TARGET:
                Release(CameraChaseSpeedType.NORMAL);
                break;
            case CameraState.WAVE_RESULT:
                OnWaveResult(info ?? new());
                break;
            case CameraState.WAVE_START:
                OnWaveStart();
                break;
            case CameraState.QUEST_RESULT:
                OnQuestResult();
                break;
            case CameraState.QUEST_LAST_ATTACK:
                ChangeSpeed(CameraChaseSpeedType.INSTANT);
                ResetCameraAction();
                break;
            case CameraState.EXBOSS_WAVE_START:
                OnExBossWaveStart();
                break;
            case CameraState.EXBOSS_WAVE_BATTLE:
                Release(CameraChaseSpeedType.VERY_FAST);
                break;
        }
        _lookAtTarget.ChangeState(state);
        _currentState = state;
        _worldCamera.Camera.FieldOfView = IsBehindPlayer ? _cameraInfo.fightFieldOfView : _cameraInfo.fieldOfView;
        return true;
    }

    public void OnWaveStart()
    {
        KillWaveResultSequence();
        Release(CameraChaseSpeedType.INSTANT);
        MoveCamera(_cameraInfo.ResolveWaveInfo(InGameView.Data.WaveCount).startPos);
    }

    public void OnWaveResult(CameraChangeStateInfo stateInfo)
    {
        ResetCameraAction();
        KillWaveResultSequence();
        var user = stateInfo.voicedUser.Live ?? World.GetMyUser();
        var info = _cameraInfo.ResolveWaveResultInfo(stateInfo.waveResultPattern);
        var origin = info.isAroundUser && user is not null ? user.Object.World : Matrix4x4.Identity;
        MoveCamera(Vector3.Transform(info.startPos, origin));
        var path = _waveResultSeq = new Sequence().For(this);
        switch (info)
        {
            case { isChase: true, chaseData: { chaseTarget: ChaseTarget.POSITION } chase }:
                LookAlong(path, chase);
                break;
            case { isChase: true, chaseData: { } chase }:
                if (user is not null)
                    ChaseLookAtObject(user.Object, chase.offset);
                AddSteps(path, info, step => MoveAlong(step, origin));
                path.Repeat(back: true);
                break;
            default:
                _enableLookAtTarget = false;
                atPosition(info.startAngle);
                AddSteps(path, info, step => MoveAlong(step, origin));
                AddSteps(path, info, step => _worldCamera.TurnPivot(step.angles, step.duration, step.ease));
                break;
        }
    }

    public void OnQuestResult()
    {
        KillWaveResultSequence();
        PlayAnimation(QUEST_RESULT, CameraAnimType.NONE, isDisableLookAtTarget: false);
        Release(CameraChaseSpeedType.INSTANT);
        MoveLookAtTarget(_cameraInfo.questResultLookAtTargetPos);
        MoveCamera(_cameraInfo.questResultCameraPos);
        RotateZ(_cameraInfo.questResultRotateZ);
    }

    public void OnExBossWaveStart()
    {
        KillWaveResultSequence();
        Release(CameraChaseSpeedType.NORMAL);
        if (World.GetMyUser()?.TargetUser?.ActiveCharacter is { } boss)
            MoveLookAtTarget(boss.GetHeightWorldPosition(0.5f));
    }

    public void KillWaveResultSequence() => _waveResultSeq?.Stop();

    public virtual void SetLastAttackedEnemy(InGameCharacter receiver)
    {
        if (_currentState != CameraState.QUEST_LAST_ATTACK)
            return;
        var shot = _cameraInfo.lastAttackedData;
        ChaseLookAtObject(receiver.Object, shot.sklWaistOffset + Vector3.UnitY * receiver.Height * shot.heightShare);
        var front = receiver.BelongUser.Object.Forward;
        var gap = MathF.Min(shot.minDistance, shot.distance * (receiver.Content?.Radius ?? 1));
        var start = (receiver.Object.WorldPosition + front * gap + front.Side * shot.crossDistance) with { Y = shot.cameraY };
        _positionTarget.FromTo(start, start + shot.relativePos, shot.duration, shot.ease, shot.delay);
        _worldCamera.Camera.FieldOfView += shot.widening * MathF.Max(0, receiver.Height - shot.usualHeight);
    }

    // Ends whatever held the camera, so that it can be led anew.
    void Release(CameraChaseSpeedType speed)
    {
        ResetCameraAction();
        StopChase();
        ChangeSpeed(speed);
    }

    void LookAlong(Sequence path, ChaseData chase)
    {
        foreach (var (i, step) in chase.animations.Index())
        {
            path.Then(() => MoveLookAtTarget(step.position));
            if (i > 0)
                path.Pause(step.duration);
        }
    }

    static void AddSteps(Sequence path, WaveResultCameraInfo info, Func<TransformAnimation, Tween> tween)
    {
        foreach (var (i, step) in info.animations.Index())
            path.At(i == 0 ? 0 : info.animations[i - 1].duration, tween(step));
    }

    Tween MoveAlong(TransformAnimation step, Matrix4x4 origin) =>
        _positionTarget.Object.MoveTo(Vector3.Transform(step.position, origin), step.duration, step.ease);

    // ---- the two points and the rig

    public void SetAutoMode(bool isAuto) => _positionTarget.IsAutoMode = _isAutoMode = isAuto;

    public Tween? MoveCamera(Vector3 pos, float duration = 0, Ease ease = Ease.Linear, float delay = 0) =>
        _positionTarget.Move(pos, duration, ease, delay);

    public void MoveLookAtTarget(Vector3 pos) => _lookAtTarget.Move(pos);

    public void ChaseLookAtObject(SceneObject tr, Vector3 offset) => _lookAtTarget.SetChaseObject(tr, offset);

    public void StopChase() => _lookAtTarget.StopChase();

    public void ChangeSpeed(CameraChaseSpeedType type) => _worldCameraSpeed = _cameraInfo.ResolveCameraMoveSpeed(type);

    public void ChaseWorldCameraPositionTarget() =>
        _worldCamera.AddPosition((_positionTarget.CurrentPosition - _worldCamera.CurrentPosition) * _worldCameraSpeed);

    public void UpdateMyUserTarget()
    {
        if (World.GetMyUser() is not { TargetUserInfo: var target })
            return;
        _positionTarget.SetTargetEnemy(target);
        _lookAtTarget.SetTargetEnemy(target);
    }

    public Tween? atPosition(Vector3 angle, float duration = 0, Ease ease = Ease.Linear, float delay = 0) =>
        _worldCamera.Rotate(angle, duration, ease, delay);

    public void RotateZ(float angle) => _worldCamera.Camera.Object.Angle = angle;

    public void ResetRotateZ() => RotateZ(0);

    // ---- shakes, actions and animations

    public virtual bool CheckShakable() => true;

    public bool TryShake(CameraShakeState state)
    {
        if (!CheckShakable())
            return false;
        _worldCamera.Shake(state);
        return true;
    }

    public bool TryShake(ShakeInfo info)
    {
        if (!CheckShakable())
            return false;
        _worldCamera.Shake(info);
        return true;
    }

    public bool CheckActionable() => !_isAutoMode;

    public void TryCameraAction(CameraAction actionType)
    {
        if (CheckActionable())
            _worldCamera.ExeucteCameraAction(actionType);
    }

    public void ResetCameraAction() => _worldCamera.ResetCameraAction();

    public void PauseWorldCameraContentMove() => _worldCamera.PauseCameraMove();

    public void RestartWorldCameraContentMove() => _worldCamera.RestartCameraMove();

    public void PlayAnimation(string key, CameraAnimType type = CameraAnimType.NONE, bool isDisableLookAtTarget = true)
    {
        if (isDisableLookAtTarget)
            _enableLookAtTarget = false;
        _worldCamera.ResetRotation();
        if (type == CameraAnimType.MY_USER_POSITION && World.GetMyUser() is { } me)
            MoveCamera(me.Position);
        _animator.Play(key);
    }

    public void ResetCameraMotion() => _animator.Play(IDLE);

    // From a pose beside the rig back to its rest.
    Tween Crane(Vector3 from, Vector3 angle, float seconds)
    {
        var crane = _worldCamera.Crane;
        crane.Position = from;
        crane.Rotation = angle.AsTurn;
        return new Sequence()
            .Then(crane.MoveTo(Vector3.Zero, seconds, Ease.InOutSine))
            .With(crane.TurnTo(Quaternion.Identity, seconds, Ease.InOutSine));
    }
}
