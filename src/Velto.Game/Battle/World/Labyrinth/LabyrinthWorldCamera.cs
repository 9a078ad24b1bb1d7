namespace Velto;

/// <summary>Films a labyrinth's battle from fixed places, with flights between them.</summary>
public class LabyrinthWorldCamera : WorldCamera
{
    readonly bool _isUpdateCamera = true;
    LabyrinthCameraTargetPositions? _currentWaveBattleCameraPositions;

    public InGameLabyrinthCameraInfo LabyrinthCameraInfo => (InGameLabyrinthCameraInfo)_cameraInfo;

    LabyrinthWorldCameraContent? Rig => _worldCamera.Live as LabyrinthWorldCameraContent;
    static bool IsBossWave => InGameView.Data.IsBossWave();

    static EnemySize LargestEnemySize =>
        InGameView
            .World.EnemyParty.Users.SelectMany(static user => user.GetCharacters())
            .Select(static character => character.EnemySize)
            .DefaultIfEmpty(EnemySize.SMALL)
            .Max();

    protected override InGameCameraInfo CreateCameraInfo() => new InGameLabyrinthCameraInfo();

    protected override void OnFrame()
    {
        if (_currentState == CameraState.BATTLE && _isUpdateCamera)
            OnLabyrinthWaveBattle();
        ChaseWorldCameraPositionTarget();
    }

    public override bool TryChangeCameraState(CameraState state, CameraChangeStateInfo? info = null)
    {
        Action? enter = state switch
        {
            CameraState.BATTLE => OnLabyrinthWaveBattle,
            CameraState.WAVE_RESULT => OnLabyrinthWaveResult,
            CameraState.WAVE_START => OnLabyrinthWaveStart,
            CameraState.QUEST_RESULT => OnLabyrinthQuestResult,
            _ => null,
        };
        if (enter is null)
            return base.TryChangeCameraState(state, info);
        if (!CheckChangableState(state, info))
            return false;
        _currentState = state;
        enter();
        return true;
    }

    public override bool CheckShakable() => Rig?.CurrentCameraAction != CameraAction.CHARGE_SKILL;

    /// <summary>The finishing blow has no shot of its own here.</summary>
    public override void SetLastAttackedEnemy(InGameCharacter receiver) { }

    public void ExecuteCameraAction(CameraAction actionType, InGameLabyrinthCharacter executeChara) =>
        Rig?.ExecuteCameraAction(actionType, executeChara.BattleCharaId);

    public void OnLabyrinthWaveStart() => CameraTween(LabyrinthCameraInfo.GetWaveStartTweenInfo(LargestEnemySize, IsBossWave));

    public void OnLabyrinthWaveBattle()
    {
        var framing = _currentWaveBattleCameraPositions ??= LabyrinthCameraInfo.GetWaveBattleTargetPositions(LargestEnemySize, IsBossWave);
        ChangeSpeed(CameraChaseSpeedType.INSTANT);
        MoveCamera(framing.positionTargetPosition);
        MoveLookAtTarget(framing.lookAtTargetPosition);
    }

    public void OnLabyrinthWaveResult()
    {
        _currentWaveBattleCameraPositions = null;
        CameraTween(LabyrinthCameraInfo.GetWaveResultInfo(LargestEnemySize > EnemySize.MIDDLE && IsBossWave));
    }

    public void OnLabyrinthQuestResult() => CameraTween(LabyrinthCameraInfo.questResultInfo);

    public void CameraTween(LabyrinthCameraTweenInfo tweenInfo)
    {
        if (tweenInfo.lookatTargetWayPoints.IsNullOrEmpty() || tweenInfo.positionTargetWayPoints.IsNullOrEmpty())
        {
            Log.Error("[LabyrinthWorldCamera] waypoints is null or empty");
            return;
        }
        CompleteCameraTargetTween();
        ChangeSpeed(CameraChaseSpeedType.INSTANT);
        MoveCamera(tweenInfo.positionTargetStartPosition);
        var place = _positionTarget
            .Fly(tweenInfo.positionTargetWayPoints, tweenInfo.duration - tweenInfo.positionTweenDelay, tweenInfo.positionEase)
            .Delay(tweenInfo.positionTweenDelay);
        if (tweenInfo is { usePositionAnimationCurve: true, positionEaseCurve: { } placeCurve })
            place.Curve(placeCurve);
        MoveLookAtTarget(tweenInfo.lookatTargetStartPosition);
        var look = _lookAtTarget
            .SelfTransform.FollowPath(
                tweenInfo.lookatTargetWayPoints,
                tweenInfo.duration - tweenInfo.lookatTweenDelay,
                tweenInfo.lookatEase
            )
            .Delay(tweenInfo.lookatTweenDelay)
            .OnDone(() => ChangeSpeed(CameraChaseSpeedType.NORMAL));
        if (tweenInfo is { useLookatAnimationCurve: true, lookatEaseCurve: { } lookCurve })
            look.Curve(lookCurve);
    }

    public void CompleteCameraTargetTween()
    {
        _positionTarget.CompleteMove();
        Tween.Finish(_lookAtTarget.SelfTransform);
    }
}
