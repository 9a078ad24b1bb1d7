namespace Velto;

/// <summary>What a panel shows of one character. Each kind overrides the changes that it shows and ignores the rest.</summary>
public class CharaStatusBase : InGameViewModuleBase
{
    const float GAUGE_ARROW_ROOM = 1.2f,
        GAUGE_ARROW_MASK_ALPHA = 0.62f,
        GAUGE_ARROW_OFFSET = 100;
    protected static readonly Color Red = new(1, 0, 0);

    protected string _battleCharaId = "";
    int _index = -1;

    public string BattleCharaId => _battleCharaId;

    /// <summary>In its party; -1 until it stands in the world.</summary>
    public int Index => _index >= 0 ? _index : _index = Character?.Index ?? -1;

    protected InGameCharacter? Character => InGameView.World.GetInGameCharacter(_battleCharaId);
    protected bool TargetsMyUser => InGameView.World.GetMyUser() is { } me && Character?.BelongUser.TargetUserId == me.Id;

    public void SetBattleCharaId(string battleCharaId)
    {
        _battleCharaId = battleCharaId;
        OnSetupChara();
    }

    public virtual void OnSetupChara() { }

    public virtual void ChangeThumbnail(string assetId, int limitBreak, EnemyGrade enemyGrade) { }

    public virtual void ChangeHp(int current, int max) { }

    public virtual void ChangeKp(int rest) { }

    public virtual void ChangeSp(float rest) { }

    public virtual void OnChangeName(string name) { }

    public virtual void OnChangeIsOnline(bool isOnline) { }

    public virtual void OnChangeActiveCharacter(bool isActive) { }

    public virtual void ChangeIsDead(bool isDead) { }

    public virtual void ChangeAttribute(Attribute attribute) { }

    public virtual void ChangeBuff(IBuffStatus[]? buffStatus) { }

    public virtual void AllClearBuff() { }

    public virtual void ChangeReserveEnemyInfo(ReserveEnemySkillInfo? info, bool isTargetSelf) { }

    public virtual void SkillPreAction(BattleActionState state, EnemyGrade enemyGrade) { }

    public virtual void ChangeIsBreak(bool isBreak) { }

    public virtual void ChangeExecutableSpAttack(bool executable) { }

    public virtual void SetIsAutoMode(bool isAuto) { }

    public virtual void OnChangeCurrentChainSkill(ISkillData? skill) { }

    public virtual void OnChangeCurrentChainGear(int gear) { }

    protected static bool IsChain(BattleActionState state) => state is BattleActionState.CHAIN_SKILL or BattleActionState.CHAIN_SKILL_QUICK;

    protected static bool IsAnnounced(BattleActionState state) =>
        state is BattleActionState.CHARGE_SKILL or BattleActionState.SPECIAL_SKILL;

    protected static void PointAtGauge(GaugeBase? gauge)
    {
        if (gauge.Live?.RootRect is { } rect)
            PointAt(rect, rect.Size * GAUGE_ARROW_ROOM, GAUGE_ARROW_MASK_ALPHA, GAUGE_ARROW_OFFSET);
    }

    /// <summary>With the tutorial's arrow.</summary>
    protected static void PointAt(SceneObject rect, Vector2 size, float maskAlpha, float offset)
    {
        var centre = rect.ToWorld(new((new Vector2(0.5f) - rect.Pivot) * rect.Size, 0));
        TutorialView.Instance?.SetDownArrow(new Vector2(centre.X, centre.Y) / Screen.Size + new Vector2(0.5f), size, maskAlpha, offset);
    }
}
