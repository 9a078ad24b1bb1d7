using static Velto.ADV3dDefine;
using static Velto.CharacterDefine;

namespace Velto;

/// <summary>Everybody who plays in a story, by id. What is asked of somebody who isn't there is skipped, and whoever waits for it goes on.</summary>
public class ADV3dCharaManager : ADV3dManager<ADV3dCharaManager>
{
    public const float POS_Y_2D = 0.15f;
    const float MarkGap = 0.05f,
        GiantMarkGap = -0.1f,
        ThrobbingHalf = 0.6f;

    [Scene]
    Template<ADV3dMamp> _mampAmazed,
        _mampAngry,
        _mampExclamation,
        _mampHappy,
        _mampImpatience,
        _mampSurprize,
        _mampQuestion,
        _mampPanic,
        _mampHeart,
        _mampYearing,
        _mampSilence;
    readonly Dictionary<string, ADV3dMamp> _mampDic = [];
    readonly Dictionary<string, ADV3dCharaController> _charaDic = [];

    // Not even a stand-in could be built for them. That was told once; the story goes on with their words.
    readonly HashSet<string> _unbuilt = [];

    public void Setup(ADVMode mode)
    {
        if (mode == ADVMode.ADV2D)
            Object.Position = Object.Position with { Y = POS_Y_2D };
    }

    public bool IsHumanoidChara(string skeletonType) => !IsBeastSkeleton(skeletonType);

    /// <summary>The first of an id stays.</summary>
    public void RegisterChara(BaseCharaController? charaCtrl, string charaId)
    {
        if (charaCtrl == null)
            _unbuilt.Add(charaId);
        else if (HasChara(charaId))
            charaCtrl.Object.Destroy();
        else
        {
            var chara = _charaDic[charaId] = charaCtrl.Object.GetOrAdd<ADV3dCharaController>();
            chara.Init(charaCtrl);
            chara.Object.Parent = Object;
            chara.Object.SetLayer(Object.Layer, isChildren: true);
        }
    }

    public ADV3dCharaController? GetChara(string? charaId)
    {
        if (charaId is null or "" or NON_CHARA_ID)
            return null;
        var chara = _charaDic.GetValueOrDefault(charaId).Live;
        if (chara is null && !_unbuilt.Contains(charaId))
            Log.Error(ADV3dLogUtil.Invalid($"Chara is None : {charaId}"));
        return chara;
    }

    public bool HasChara(string charaId) => _charaDic.ContainsKey(charaId);

    public List<string> GetAllCharaId() => [.. _charaDic.Keys];

    public Vector3 GetCharaPosition(string charaId) => GetChara(charaId)?.Object.Position ?? default;

    public bool TryGetCharaPosition(string charaId, out Vector3 position)
    {
        var chara = GetChara(charaId);
        position = chara?.NowPos ?? default;
        return chara is not null;
    }

    // ---- coming and going

    public void Place(string charaId, Vector3 pos, Vector3 angle, bool isShowWeapon, EnemySize enemySize)
    {
        if (GetChara(charaId) is not { } chara)
            return;
        chara.Place(pos, angle, enemySize);
        chara.Show();
        if (isShowWeapon)
            chara.ShowWeapon(enabledEffect: false, isPlaySE: true);
    }

    public void ShowChara(string charaId) => GetChara(charaId)?.Show();

    public void HideChara(string charaId) => GetChara(charaId)?.Hide();

    /// <summary>Hides with the cloud in which beaten beasts go.</summary>
    public void Vanish(string charaId, EnemySize size)
    {
        if (GetChara(charaId) is not { } chara)
        {
            Log.Error(ADV3dLogUtil.Invalid($"{charaId}が存在しないため、HideCharaできませんでした"));
            return;
        }
        chara.Hide();
        if (chara.CharaCtrl.SklWaist.Live is not { } waist)
            return;
        var effects = ADV3dEffectManager.Instance;
        effects.PlayEffect(
            new(effects.EffectContainer)
            {
                id = EffectDefine.EF_DEAD_00,
                position = waist.WorldPosition with { Y = 0.01f },
                scaleFactor = GetEnemyScale(size, isHumanoid: false),
            }
        );
    }

    public List<Sequence>? ShowWeapon(string charaId, bool enabledEffect, bool isPlaySE) =>
        GetChara(charaId)?.ShowWeapon(enabledEffect, isPlaySE);

    public List<Sequence>? HideWeapon(string charaId, bool enabledEffect, bool isPlaySE) =>
        GetChara(charaId)?.HideWeapon(enabledEffect, isPlaySE);

    // ---- moving

    public Tween? Walk(
        string charaId,
        Vector3 goalPos,
        float duration,
        bool isRelative,
        bool isLookAt,
        bool isEndIdle,
        Action? onComplete,
        bool seqMove
    ) => _Move(charaId, goalPos, duration, MoveType.WALK, isRelative, isLookAt, isEndIdle, onComplete, seqMove);

    public Tween? Run(
        string charaId,
        Vector3 goalPos,
        float duration,
        bool isRelative,
        bool isLookAt,
        bool isEndIdle,
        Action? onComplete,
        bool seqMove
    ) => _Move(charaId, goalPos, duration, MoveType.RUN, isRelative, isLookAt, isEndIdle, onComplete, seqMove);

    public Tween? Move(
        string charaId,
        Vector3 goalPos,
        float duration,
        bool isRelative,
        bool isLookAt,
        bool isEndIdle,
        Action? onComplete
    ) => _Move(charaId, goalPos, duration, MoveType.KEEP, isRelative, isLookAt, isEndIdle, onComplete, seqMove: false);

    /// <summary>Who neither walks nor runs keeps his animation to the end and after it.</summary>
    public Tween? _Move(
        string charaId,
        Vector3 goalPos,
        float duration,
        MoveType moveType,
        bool isRelative,
        bool isLookAt,
        bool isEndIdle,
        Action? onComplete = null,
        bool seqMove = false
    ) =>
        GetOrGoOn(charaId, onComplete) is not { } chara ? null
        : moveType == MoveType.WALK ? chara.Walk(goalPos, duration, isRelative, isLookAt, isEndIdle, onComplete, seqMove)
        : moveType == MoveType.RUN ? chara.Run(goalPos, duration, isRelative, isLookAt, isEndIdle, onComplete, seqMove)
        : chara.Move(goalPos, duration, isRelative, isLookAt, isCompIdleMotion: false, onComplete);

    public Tween? Rotate(string charaId, Vector3 angle, float duration, Action? onComplete) =>
        GetOrGoOn(charaId, onComplete)?.Rotate(angle, duration, onComplete);

    /// <summary>The angles themselves, or those added to the present ones.</summary>
    public Vector3 ResolveAngle(string charaId, Vector3 angle, bool isRelative) =>
        isRelative && GetChara(charaId) is { } chara ? Turn.DegreesOf(chara.Object.Rotation) + angle : angle;

    public Sequence? MoveToRotate(string charaId, MoveInfo move, RotateInfo rotate, Action? onComplete)
    {
        if (GetOrGoOn(charaId, onComplete) is not { } chara)
            return null;
        var sequence = SequenceOf(chara, onComplete);
        Append(sequence, MoveInSequence(charaId, move, move.isLookAt));
        sequence.Then(chara.ChangeIdleState);
        Append(sequence, chara.Rotate(rotate.angle, rotate.duration, null));
        return sequence;
    }

    public Sequence? LookAtAndMove(string charaId, MoveInfo move, RotateInfo rotate, Action? onComplete)
    {
        if (GetOrGoOn(charaId, onComplete) is not { } chara)
            return null;
        var sequence = SequenceOf(chara, onComplete);
        Append(sequence, chara.Rotate(rotate.angle, rotate.duration, null));
        Append(sequence, MoveInSequence(charaId, move, isLookAt: move is { type: MoveType.MOMENT, isLookAt: true }));
        return sequence;
    }

    Tween? MoveInSequence(string charaId, MoveInfo move, bool isLookAt)
    {
        if (!Enum.IsDefined(move.type))
            return null;
        var duration = move.type == MoveType.MOMENT ? 0 : move.duration;
        return _Move(charaId, move.goalPos, duration, move.type, isRelative: false, isLookAt, isEndIdle: true, seqMove: true);
    }

    static Sequence SequenceOf(ADV3dCharaController chara, Action? onComplete)
    {
        var sequence = new Sequence().For(chara);
        sequence.OnDone(() => onComplete?.Invoke());
        return sequence;
    }

    static void Append(Sequence sequence, Tween? tween)
    {
        if (tween is not null)
            sequence.Then(tween);
    }

    public Tween? LootAtCamera(string charaId, bool withWalk)
    {
        if (GetChara(charaId) is not { } chara)
            return null;
        if (withWalk)
            chara.PlayAnimation(nameof(AnimationType.WALK2), MOTION_TRANSITION);
        var away = chara.Object.Position - ADV3dCameraManager.Instance.CameraPosition;
        var yaw = float.RadiansToDegrees(MathF.Atan2(away.X, away.Z));
        return chara.Rotate(new(0, yaw - 180, 0), CHARA_ROTATE_SPEED, withWalk ? chara.ChangeIdleState : null);
    }

    ADV3dCharaController? GetOrGoOn(string charaId, Action? onComplete)
    {
        var chara = GetChara(charaId);
        if (chara is null)
            onComplete?.Invoke();
        return chara;
    }

    // ---- animations and faces

    public void PlayAnimation(string charaId, string animKey, float transitionDuration)
    {
        if (GetChara(charaId) is { } chara && animKey != KEEP)
            chara.PlayAnimation(animKey, transitionDuration);
    }

    public void PlayAnimationV1(string charaId, string animkey, float transitionDuration)
    {
        if (ADV3dCommandManager.Instance.DtoVer != DtoVer.VER_1_0)
            Log.Error("PlayAnimationV1 : DTOバージョンが対応していません");
        else if (GetChara(charaId) is { } chara && !animkey.Equals(KEEP, StringComparison.OrdinalIgnoreCase))
            chara.PlayAnimationV1(animkey, transitionDuration);
    }

    public void PlayAnimationWithId(string charaId, string? animKey, float transitionDuration)
    {
        if (string.IsNullOrEmpty(animKey))
            Log.Error(ADV3dLogUtil.Invalid("AnimationClip keyがnullです。 charaId: " + charaId));
        else
            GetChara(charaId)?.PlayAnimationWithId(animKey, transitionDuration);
    }

    public void ChangeIdleState(string charaId) => GetChara(charaId)?.ChangeIdleState();

    public void ChangeFace(string charaId, Face face) => GetChara(charaId)?.ChangeFace(face);

    public void ChangeFaceAndBlinkEye(string charaId, Face face, bool isBlinkEye)
    {
        ChangeFace(charaId, face);
        if (face == Face.NORMAL && isBlinkEye)
            BlinkEye(charaId);
    }

    public void BlinkEye(string charaId)
    {
        if (GetChara(charaId) is { IsRunning: true } chara)
            chara.BlinkEye();
    }

    public void StopBlinkEye(string charaId)
    {
        if (GetChara(charaId) is { IsRunning: true } chara)
            chara.StopBlinkEye();
    }

    public void SyncLip(string charaId, int syncCount, SyncLipType syncLipType, Mouth endMouth) =>
        GetChara(charaId)?.SyncLip(syncCount, syncLipType, endMouth);

    public void StopSyncLip(string charaId, Mouth endMouth) => GetChara(charaId)?.StopSyncLip(endMouth);

    public void StopAllSyncLip()
    {
        foreach (var chara in _charaDic.Values)
            if (chara.IsSyncingLip)
                chara.StopSyncLip(chara.CharaCtrl.Face.EndMouth);
    }

    // ---- marks over their heads

    public void ShowMamp(string charaId, MampType mampType, Vector3 offset, bool isPlaySE, Action? onComplete)
    {
        if (GetChara(charaId) is not { Object.ActiveInTree: true } chara || TemplateOf(mampType) is not { } template)
        {
            onComplete?.Invoke();
            return;
        }
        var mark = template.Create(chara.Object);
        RegisterMamp(charaId, mark);
        mark.OnComplete += onComplete;
        var gap = chara.CharaCtrl.SkeletonType == SKELETON_GIANT ? GiantMarkGap : MarkGap;
        mark.Object.Position = new Vector3(0, chara.Height + mark.Height / 2 + gap, 0) + offset;
        KeepWhole(mark);
        mark.Play(mampType, isPlaySE);
    }

    // So close to somebody that the screen's edge would cut the mark beside his head, it stands nearer to him.
    static void KeepWhole(ADV3dMamp mark)
    {
        if (!ADV3dCameraManager.HasInstance())
            return;
        var camera = ADV3dCameraManager.Instance.GetCamera();
        var seen = camera.ToCanvas(mark.Object.WorldPosition);
        var edge = Screen.Size.X / 2;
        if (seen.Z <= 0 || Math.Abs(seen.X) > edge)
            return;
        var pixel = Vector3.Distance(camera.ToWorld(Vector2.Zero, seen.Z), camera.ToWorld(Vector2.UnitX, seen.Z));
        var room = Math.Max(0, edge - mark.Height * ThrobbingHalf / pixel);
        mark.Object.WorldPosition = camera.ToWorld(new(Math.Clamp(seen.X, -room, room), seen.Y), seen.Z);
    }

    Template<ADV3dMamp>? TemplateOf(MampType type) =>
        type switch
        {
            MampType.AMAZED => _mampAmazed,
            MampType.ANGRY => _mampAngry,
            MampType.EXCLAMATION => _mampExclamation,
            MampType.HAPPY => _mampHappy,
            MampType.IMPATIENCE => _mampImpatience,
            MampType.QUESTION => _mampQuestion,
            MampType.SURPRISE => _mampSurprize,
            MampType.PANIC => _mampPanic,
            MampType.HEART => _mampHeart,
            MampType.YEARING => _mampYearing,
            MampType.SILENCE => _mampSilence,
            _ => null,
        };

    /// <summary>One each. The old one ends as if its time were over, or its command would hold the step for ever.</summary>
    public void RegisterMamp(string charaId, ADV3dMamp mark)
    {
        HideMamp(charaId);
        _mampDic[charaId] = mark;
    }

    public ADV3dMamp? GetMamp(string charaId) => _mampDic.GetValueOrDefault(charaId).Live;

    public void HideMamp(string charaId)
    {
        if (_mampDic.Remove(charaId, out var mark))
            mark.Live?.Hide();
    }
}
