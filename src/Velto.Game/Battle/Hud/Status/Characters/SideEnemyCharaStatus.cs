namespace Velto;

/// <summary>The small picture of an enemy whom the player doesn't fight. It turns red while that enemy attacks him.</summary>
public class SideEnemyCharaStatus : CharaStatusBase
{
    const float POP_DURATION = 0.24f,
        SHOWN_SCALE = 0.5f,
        HIDDEN_SCALE = 0.38f,
        DEAD_EFFECT_SCALE = 100;
    static readonly Vector2 COMES_FROM = new(0, -100),
        GOES_TO = new(0, -80);

    [Scene]
    SideCharaHpGauge _hpGauge;

    [Scene]
    SideCharaThumb _thumb;

    [Scene]
    EnemyChargeGauge _chargeGauge;

    [Scene]
    Image _bgGra;

    int _changeColorId = -1;

    public bool IsSelfSkillTarget { get; private set; }

    public void Show()
    {
        Tween.Stop(Object);
        Object.Offset = COMES_FROM;
        Object.Scale = new(HIDDEN_SCALE);
        Object.MoveTo(Vector2.Zero, POP_DURATION, Ease.OutBack);
        Object.ScaleTo(SHOWN_SCALE, POP_DURATION, Ease.OutBack);
        ResetThumbColor();
    }

    public void Hide()
    {
        Tween.Stop(Object);
        Object.MoveTo(GOES_TO, POP_DURATION, Ease.OutExpo);
        Object.ScaleTo(HIDDEN_SCALE, POP_DURATION, Ease.OutExpo).OnDone(() => Object.Active = false);
    }

    public override void ChangeHp(int current, int max) => _hpGauge.ChangeValue(current, max);

    public void ChangeHpGaugeColor(Color color) => _hpGauge.ChangeMainGaugeColor(color);

    public override void ChangeThumbnail(string assetId, int limitBreak, EnemyGrade enemyGrade) =>
        _thumb.UpdateThumbnail(ABInfoResolver.GetCharaBustupThumbInfo(assetId, limitBreak));

    public override void ChangeAttribute(Attribute attribute)
    {
        _thumb.UpdateAttributeIcon(attribute);
        _bgGra.Sprite = Sprite.Named($"status_side_{GameShapes.NameOf(attribute)}");
    }

    public override void ChangeIsDead(bool isDead)
    {
        if (!isDead || !Object.Active)
            return;
        // On the panel itself, which doesn't fade with what it holds.
        Object.GetAbove<InGameSideUserStatus>()?.Object.PlayHudEffect(EffectDefine.EF_UI_DEAD, DEAD_EFFECT_SCALE);
        Object.Active = false;
    }

    public override void ChangeReserveEnemyInfo(ReserveEnemySkillInfo? info, bool isTargetSelf)
    {
        IsSelfSkillTarget = info is not null && SkillResultUtility.IsMyEffectedSkill(info);
        if (info is null)
            _chargeGauge.ResetGauge();
        else if (IsSelfSkillTarget)
            _chargeGauge.StartGauge(info.SecondsLeft, true);
    }

    public bool IsTargetSelf(BattleActionState state) => IsAnnounced(state) ? IsSelfSkillTarget : IsChain(state) && TargetsMyUser;

    public override void SkillPreAction(BattleActionState state, EnemyGrade enemyGrade)
    {
        if (IsTargetSelf(state))
            OnAttackedMyUser();
    }

    public void OnAttackedMyUser()
    {
        DelayedCall.Cancel(_changeColorId);
        _bgGra.Color = Red;
        _changeColorId = DelayedCall.Execute(InGameView.Data.Tempo.enemyAttackToMeColorDuration, ResetThumbColor, this);
    }

    public void ResetThumbColor() => _bgGra.Color = Color.Black;
}
