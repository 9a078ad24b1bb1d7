using static Velto.ADV3dDefine;

namespace Velto;

/// <summary>One player of a story: walks, turns, acts and speaks as its script says.</summary>
public class ADV3dCharaController : Component
{
    Vector3 _nowPos;
    CharaScaleAdjuster? _scaleAdjuster;

    public BaseCharaController CharaCtrl { get; private set; } = null!;
    public ADV3dWeaponController WeaponCtrl { get; private set; } = null!;
    public float Height { get; private set; }

    /// <summary>Those at the end of its last move.</summary>
    public Vector3 Angles { get; private set; }

    /// <summary>Collected once: what it is given later is not shown and hidden with it.</summary>
    public Model[] Renderers { get; private set; } = [];

    /// <summary>Where it stood at the beginning of this frame, or was placed since.</summary>
    public Vector3 NowPos => _nowPos;
    public CharaAnimationController CharaAnim => CharaCtrl.CharaAnim;
    public bool IsSyncingLip => CharaCtrl.Live?.IsSyncingLip ?? false;

    BaseCharaController? Person => CharacterDefine.IsHumanoidSkeleton(CharaCtrl.SkeletonType) ? CharaCtrl : null;

    public void Init(BaseCharaController charaCtrl)
    {
        CharaCtrl = charaCtrl;
        Height = charaCtrl.Height;
        _scaleAdjuster = Object.AllBelow<CharaScaleAdjuster>().FirstOrDefault();
        WeaponCtrl = Object.GetOrAdd<ADV3dWeaponController>();
        if (charaCtrl.Weapon.GetCharacterWeaponData(EquipWeaponType.MAIN) is { } weapon)
        {
            weapon.SetActive(false);
            WeaponCtrl.Setup(weapon);
        }
        Renderers = [.. Object.AllBelow<Model>(inactive: true)];
        Hide();
    }

    protected override void OnFrame() => _nowPos = Object.Position;

    public void Show() => SetVisible(true);

    public void Hide() => SetVisible(false);

    void SetVisible(bool isVisible)
    {
        foreach (var model in Renderers)
            model.Visible = isVisible;
    }

    public void Place(Vector3 pos, Vector3 angle, EnemySize size)
    {
        // A move of the same step starts from here.
        Object.Position = _nowPos = pos;
        Object.Rotation = Turn.Degrees(angle);
        _scaleAdjuster.Live?.ApplyEnemySize(size, isHumanoid: false);
    }

    // ---- moving

    public float ResolveMoveDuration(float duration, Vector3 movePos, MoveType moveType) =>
        ADV3dUtil.ResolveMoveDuration(ADV3dCommandManager.Instance.Mode, _nowPos, duration, movePos, moveType);

    /// <param name="seqMove">The legs begin to move only when a sequence reaches the move.</param>
    public Tween Walk(
        Vector3 pos,
        float duration,
        bool isRelative,
        bool isLookAt,
        bool isCompIdleMotion,
        Action? onComplete,
        bool seqMove
    ) => OnFoot(MoveType.WALK, GoalOf(pos, isRelative), duration, isLookAt, isCompIdleMotion, onComplete, seqMove);

    /// <inheritdoc cref="Walk"/>
    public Tween Run(
        Vector3 pos,
        float duration,
        bool isRelative,
        bool isLookAt,
        bool isCompIdleMotion,
        Action? onComplete,
        bool seqMove
    ) => OnFoot(MoveType.RUN, GoalOf(pos, isRelative), duration, isLookAt, isCompIdleMotion, onComplete, seqMove);

    Tween OnFoot(MoveType gait, Vector3 goal, float duration, bool isLookAt, bool isCompIdleMotion, Action? onComplete, bool seqMove)
    {
        var move = Move(goal, ResolveMoveDuration(duration, goal, gait), isRelative: false, isLookAt, isCompIdleMotion, onComplete);
        if (seqMove)
            return new Sequence().Then(SetOff).Then(move);
        SetOff();
        return move;

        void SetOff() => PlayAnimation(LegsOf(gait), MOTION_TRANSITION);
    }

    // Beasts have one gait only.
    string LegsOf(MoveType gait) =>
        Person is null ? nameof(CommonAnimType.RUN_LOOP)
        : gait == MoveType.RUN ? nameof(CommonAnimType.RUN2_LOOP)
        : nameof(CommonAnimType.WALK2_LOOP);

    public Tween Move(Vector3 pos, float duration, bool isRelative, bool isLookAt, bool isCompIdleMotion, Action? onComplete)
    {
        var goal = GoalOf(pos, isRelative);
        if (isLookAt && goal != _nowPos)
            Object.Rotation = Turn.Towards(goal - _nowPos);
        return Object.MoveTo(goal, duration, Ease.Linear).OnDone(Arrive);

        void Arrive()
        {
            if (isCompIdleMotion)
                ChangeIdleState();
            Object.Position = _nowPos = goal;
            onComplete?.Invoke();
            Angles = Turn.DegreesOf(Object.Rotation);
        }
    }

    Vector3 GoalOf(Vector3 pos, bool isRelative) => isRelative ? _nowPos + pos : pos;

    /// <summary>Null when it takes no time.</summary>
    public Tween? Rotate(Vector3 angle, float duration, Action? onComplete)
    {
        if (duration > 0)
            return Object.TurnTo(Turn.Degrees(angle), duration, Ease.OutSine).OnDone(() => onComplete?.Invoke());
        Object.Rotation = Turn.Degrees(angle);
        onComplete?.Invoke();
        return null;
    }

    // ---- acting

    public void PlayAnimation(string key, float transitionDuration)
    {
        if (key == END)
            ChangeIdleState();
        else
            PlayOrPause(ADV3dUtil.ResolvePlayAnimationName(key), transitionDuration);
    }

    public void PlayAnimationV1(string lowerKey, float transitionDuration)
    {
        if (lowerKey == CharacterAnimDefine.END)
            ChangeIdleState();
        else
            PlayOrPause(lowerKey, transitionDuration);
    }

    public void PlayAnimationWithId(string key, float transitionDuration)
    {
        var clipName = ADV3dUtil.ResolvePlayAnimationName(key.ToLowerInvariant());
        var isWholeName = clipName.StartsWith(CharacterAnimDefine.CLIP_PREFIX + "_", StringComparison.Ordinal);
        Play(isWholeName ? CharacterAssetUtility.ResolveAnimKeyName(clipName) : clipName, transitionDuration);
    }

    void PlayOrPause(string name, float transitionDuration)
    {
        if (name == PAUSE.ToLowerInvariant())
            CharaAnim.PauseAnimation();
        else
            Play(name, transitionDuration);
    }

    void Play(string name, float transitionDuration)
    {
        CharaAnim.ResumeAnimation();
        CharaAnim.PlayCharaAnimation(name, transitionDuration);
    }

    public void ChangeIdleState() => CharaAnim.ChangeIdleState();

    public void ChangeFace(CharacterDefine.Face face) => Person?.ChangeFace(face);

    public void BlinkEye() => Person?.BlinkEye();

    public void StopBlinkEye() => Person?.StopBlinkEye();

    public void SyncLip(int syncCount, SyncLipType syncLipType, CharacterDefine.Mouth endMouth) =>
        Person?.SyncLip(syncCount, syncLipType, endMouth);

    public void StopSyncLip(CharacterDefine.Mouth endMouth) => Person?.StopSyncLip(endMouth);

    public List<Sequence>? ShowWeapon(bool enabledEffect, bool isPlaySE) => WeaponCtrl.ShowWeapon(enabledEffect, isPlaySE);

    public List<Sequence>? HideWeapon(bool enabledEffect, bool isPlaySE) => WeaponCtrl.HideWeapon(enabledEffect, isPlaySE);
}
