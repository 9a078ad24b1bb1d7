namespace Velto;

/// <summary>The unseen point that the camera follows.</summary>
public class WorldCameraPositionTarget : Component
{
    static readonly Vector3 LabyrinthPosition = new(4.1f, 5, -19);

    static InGameWorldFacade World => InGameView.World;

    InGameCameraInfo _cameraInfo = null!;
    TargetUserInfo _targetInfo;

    // Kept, because looking for an object's tweens in every frame would take memory.
    Tween? _move;

    public bool IsAutoMode { get; set; }
    public Vector3 CurrentPosition => Object.Position;

    public void SetCameraInfo(InGameCameraInfo info) => _cameraInfo = info;

    public void SetTargetEnemy(TargetUserInfo info) => _targetInfo = info;

    /// <summary>Behind the own character, on the line from his target through a point over his head.</summary>
    public void UpdateBattleFrame()
    {
        if (World.GetMyUser() is not { ActiveCharacter.Content: { } model } me)
            return;
        var skeleton = model.SkeletonType;
        var height = _cameraInfo.ResolvePlayerOffsetY(_targetInfo.size, skeleton) + CharacterDefine.GetHeight(skeleton);
        var overHead = me.Position with { Y = height };
        var distance = _cameraInfo.ResolveCameraDistance(_targetInfo.size, skeleton, isDistance: true);
        if (IsAutoMode)
            distance += _cameraInfo.autoOffset;
        Move(overHead + (overHead - _targetInfo.position).Direction * distance);
    }

    public void UpdateTargetEnemyFront()
    {
        if (ExBossFront.TryGet(static property => property.exBossWaveStartCameraPositionOffSet, out var front))
            Move(front);
    }

    public void UpdateLabyrinthBattleFrame() => Move(LabyrinthPosition);

    /// <summary>A move that still runs jumps to its end first. Without a duration there is no tween.</summary>
    public Tween? Move(Vector3 pos, float duration = 0, Ease ease = Ease.Linear, float delay = 0)
    {
        CompleteMove();
        if (duration > 0)
            return _move = Object.MoveTo(pos, duration, ease).Delay(delay);
        Object.Position = pos;
        return null;
    }

    public void FromTo(Vector3 fromPos, Vector3 goalPos, float duration, Ease ease, float delay)
    {
        Move(fromPos);
        Move(goalPos, duration, ease, delay);
    }

    public Tween Fly(IReadOnlyList<Vector3> wayPoints, float duration, Ease ease)
    {
        CompleteMove();
        return _move = Object.FollowPath(wayPoints, duration, ease);
    }

    public void CompleteMove()
    {
        _move?.Finish();
        _move = null;
    }
}
