namespace Velto;

/// <summary>All that the boss panel tells of its boss. It trembles when he is hit and flares up before he strikes the player.</summary>
public class BossCharaStatus : CharaStatusBase
{
    const float EFFECT_ALPHA = 0.6f,
        EFFECT_SCALE = 1.5f;
    static readonly Vector2 REST = new(-25, 0);
    static readonly Color ATTENTION_COLOR = Color.Bytes(208, 0, 0);

    [Scene]
    BossHpGauge _hpGauge;

    [Scene]
    BossKpGauge _kpGauge;

    [Scene]
    BossChargeGauge _chargeGauge;

    [Scene]
    Label _skillName,
        _bossName,
        _effectSkillName;

    [Scene]
    BossCharaThumb _mainThumb,
        _effectThumb;

    [Scene]
    BossStatusBuffIcons _buffIcons;

    [Scene]
    BossBreakUIEffect _bossBreakUIEffect;

    [Scene]
    SceneObject _effectCanvasGroup;

    [Scene]
    Graphic[] _attackAttensionGras;

    Tween? _preActionSequence;
    bool _isTargetSelfPlayerReserved;
    int _changeColorId = -1;

    protected override void OnWake()
    {
        _hpGauge.OnValueDownAction += OnDownHp;
        _effectThumb.SetActiveAttributeIcon(false);
    }

    public override void OnSetupChara() => _hpGauge.Forget();

    public override void ChangeHp(int current, int max) => _hpGauge.ChangeValue(current, max);

    public override void ChangeKp(int rest) => _kpGauge.ChangeValue(rest, InGameDefine.MAX_KP);

    public override void OnChangeName(string name) => _bossName.Text = name;

    /// <summary>Two names upon each other can't be read.</summary>
    public void SetActiveName(bool enabled) => _bossName.Enabled = enabled;

    public override void ChangeAttribute(Attribute attribute) => _mainThumb.UpdateAttributeIcon(attribute);

    public override void ChangeBuff(IBuffStatus[]? buffStatus) => _buffIcons.ChangeBuff(buffStatus);

    public override void ChangeThumbnail(string assetId, int limitBreak, EnemyGrade enemyGrade)
    {
        var info = ABInfoResolver.GetCharaBustupThumbInfo(assetId, limitBreak);
        Show(_mainThumb);
        Show(_effectThumb);

        void Show(BossCharaThumb thumb) =>
            thumb.UpdateThumbnail(
                info,
                (_, isLoaded) =>
                {
                    if (isLoaded)
                        thumb.UpdateSize(enemyGrade);
                }
            );
    }

    public override void ChangeIsBreak(bool isBreak)
    {
        if (isBreak)
            _bossBreakUIEffect.StartShowEffect();
        else
            _bossBreakUIEffect.StartHideEffect();
    }

    public override void ChangeIsDead(bool isDead)
    {
        if (!isDead)
            return;
        ChangeReserveEnemyInfo(null, false);
        _chargeGauge.KillAllSequence();
    }

    public override void ChangeReserveEnemyInfo(ReserveEnemySkillInfo? info, bool isTargetSelf)
    {
        if (info?.EnemySkill is not { } skill)
        {
            _chargeGauge.ResetGauge();
            _skillName.Color = Color.White;
            _skillName.Text = "";
            return;
        }
        _skillName.Text = _effectSkillName.Text = skill.Name;
        _isTargetSelfPlayerReserved = isTargetSelf;
        _chargeGauge.StartGauge(info.SecondsLeft, isTargetSelf);
        if (skill.SkillType == SkillType.SPECIAL)
            _chargeGauge.ShowSpEffect();
    }

    public override void SkillPreAction(BattleActionState state, EnemyGrade enemyGrade)
    {
        if (IsChain(state))
            OnAttackedMyUser();
        else if (IsAnnounced(state) && enemyGrade == EnemyGrade.EXBOSS)
            ExBossPreActionEffect();
        else if (IsAnnounced(state))
            PreActionEffect();
    }

    public void OnAttackedMyUser()
    {
        if (!TargetsMyUser)
            return;
        DelayedCall.Cancel(_changeColorId);
        Tint(ATTENTION_COLOR, ATTENTION_COLOR);
        _changeColorId = DelayedCall.Execute(
            InGameView.Data.Tempo.enemyAttackToMeColorDuration,
            () => Tint(Color.White, Color.Black),
            this
        );
    }

    void Tint(Color name, Color marks)
    {
        _bossName.Color = name;
        foreach (var mark in _attackAttensionGras)
            mark.Color = marks;
    }

    void PreActionEffect()
    {
        _preActionSequence?.Stop();
        if (!_isTargetSelfPlayerReserved)
        {
            ResetPreActionEffect();
            return;
        }
        _preActionSequence = new Sequence()
            .At(0, _effectCanvasGroup.FadeTo(EFFECT_ALPHA, 0.1f, Ease.OutCubic))
            .At(0, _effectSkillName.Object.ScaleTo(EFFECT_SCALE, 0.3f))
            .At(0, _effectThumb.Object.ScaleTo(EFFECT_SCALE, 0.3f))
            .At(0, _effectCanvasGroup.Shake(0.25f, strength: new(100, 100, 0)))
            .At(0.25f, _effectCanvasGroup.FadeTo(0, 0.2f))
            .OnDone(ResetPreActionEffect);
    }

    void ExBossPreActionEffect()
    {
        _preActionSequence?.Finish();
        if (!_isTargetSelfPlayerReserved)
            return;
        _preActionSequence = new Sequence()
            .Then(_effectCanvasGroup.FadeTo(EFFECT_ALPHA, 0.4f, Ease.OutSine))
            .With(_effectSkillName.Object.ScaleTo(EFFECT_SCALE, 0.4f, Ease.OutSine))
            .With(_effectThumb.Object.ScaleTo(EFFECT_SCALE, 0.4f, Ease.OutExpo))
            .With(_effectCanvasGroup.Shake(0.4f, strength: new(25, 25, 0), perSecond: 100))
            .Then(_effectCanvasGroup.FadeTo(0, 0.1f, Ease.InSine))
            .With(_effectThumb.Object.ScaleTo(1.7f, 0.1f, Ease.Linear))
            .OnDone(ResetPreActionEffect);
    }

    void ResetPreActionEffect()
    {
        _effectCanvasGroup.Offset = default;
        _effectCanvasGroup.Alpha = 0;
        _effectSkillName.Object.Scale = Vector3.One;
        _effectThumb.Object.Scale = Vector3.One;
    }

    void OnDownHp()
    {
        if (InGameView.World.GetMyActiveCharacter() is null or { ActionState: BattleActionState.SPECIAL_SKILL })
            return;
        Tween.Stop(Object);
        Object.Offset = REST;
        Object.Angle = 0;
        Object.Shake(0.2f, strength: new(10, 10, 0), fadeOut: false);
        Object.ShakeTurn(0.2f, strength: new(0, 0, 2), fadeOut: false);
    }
}
