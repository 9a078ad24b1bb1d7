namespace Velto;

/// <summary>A panel that shows one user of the battle. It hands each change to the status of the character concerned.</summary>
public class InGameUserStatusBase : InGameViewModuleBase
{
    protected const int SLOT_COUNT = 4;

    protected string _userId = "";
    protected readonly List<CharaStatusBase> _charaStatuses = [];
    protected bool _isExecutableChangeActiveChara;
    protected bool _isAllCharacterDead;
    bool _isOnline;

    /// <summary>The player's character has turned to this panel's user after a tap on it.</summary>
    public event Action? onChangeTarget;

    public bool IsAllCharacterDead => _isAllCharacterDead;
    public bool IsAutoMode { get; set; }
    public bool IsFriend { get; set; }
    public bool IsGuildMember { get; set; }
    public bool IsXBoost { get; set; }

    /// <summary>Gives it the view through which the battle finds it under that name.</summary>
    public virtual void Identify(string identifier) => Object.GetOrAdd<BattleUserStatusView>().Identifier = identifier;

    public virtual void SetUserId(string battleUserId)
    {
        _userId = battleUserId;
        _isOnline = false;
    }

    public string GetUserId() => _userId;

    public virtual void Initialize(int characterCount) { }

    public void SetupCharaStatus(int index, string battleCharaId) => _charaStatuses.GetSafeValue(index)?.SetBattleCharaId(battleCharaId);

    public CharaStatusBase? GetStatus(string? battleCharaId)
    {
        foreach (var status in _charaStatuses)
            if (status.BattleCharaId == battleCharaId)
                return status;
        return null;
    }

    protected void CreateStatuses<T>(Template<T> template, SceneObject parent, int count = SLOT_COUNT)
        where T : CharaStatusBase
    {
        for (var i = 0; i < count; i++)
            _charaStatuses.Add(template.Create(parent));
    }

    // ---- the user

    public void OnChangeIsNpc(bool value)
    {
        // Helpers, and players who haven't come yet, can't leave.
        var hasLeft = _isOnline && value;
        _isOnline = !value;
        OnChangeIsOnline(_isOnline);
        if (hasLeft)
            OnLeft();
    }

    public void OnChangeIsAllCharacterDead(bool isDead)
    {
        _isAllCharacterDead = isDead;
        _OnChangeIsAllCharacterDead(isDead);
    }

    public void OnChangeIsAutoMode(bool isAuto)
    {
        IsAutoMode = isAuto;
        foreach (var status in _charaStatuses)
            status.SetIsAutoMode(isAuto);
    }

    public void OnMyChangeTarget()
    {
        if (
            InGameView.World.GetMyUser() is not { ActiveCharacter: { } fighter } me
            || InGameView.Data.BattleState != BattleState.WAVE_BATTLE
        )
            return;
        fighter.DoWhenFree(
            me,
            () => !IsAutoMode && !IsAllCharacterDead && !fighter.IsCantOperation,
            () => me.ChangeTargetUser(_userId, onChangeTarget, null)
        );
    }

    public virtual void SetUserName(string value) { }

    public virtual void OnChangeSwapCooldownParcentage(float value) { }

    public virtual void OnChangeTargetUserId(string? battleUserId) { }

    public virtual void OnChangeUserIndex(int value) { }

    protected virtual void _OnChangeIsAllCharacterDead(bool isDead) { }

    public virtual void OnChangeIsLevelSync(bool isLevelSync) { }

    public virtual void OnChangeIsOnline(bool isOnline) { }

    /// <summary>The player has gone in the middle of the battle, and the host fights for him.</summary>
    protected virtual void OnLeft() { }

    /// <param name="news">JOIN or LEAVE.</param>
    protected void TellOfPlayer(string userName, string news)
    {
        var kind =
            IsGuildMember ? "GUILDMEMBER_"
            : IsFriend ? "FRIEND_"
            : "";
        Run(TellWhileFighting(I18nHelper.Get($"INGAME_{kind}{news}", Label.Escape(userName))));
    }

    // Between two waves the screen may be dark, and after a victory everybody goes.
    static async Routine TellWhileFighting(string text)
    {
        await Wait.Until(static () => InGameView.Data.BattleState == BattleState.WAVE_BATTLE);
        InGameView.UI.ShowInfoMiniPopup(text);
    }

    public virtual void OnChatMessage(string message) { }

    public virtual void OnChangeHuntScoreRank(int rank) { }

    public virtual void OnChangeHuntScoreRankVisible(bool isVisible) { }

    public virtual void OnIsHiddenChanged(bool isHidden) { }

    // ---- his characters

    public void OnChangeThumbnail(string battleCharaId, string assetId, int limitbreak, EnemyGrade enemyGrade) =>
        GetStatus(battleCharaId)?.ChangeThumbnail(assetId, limitbreak, enemyGrade);

    public virtual void OnChangeHp(string battleCharaId, int value, int max) => GetStatus(battleCharaId)?.ChangeHp(value, max);

    public virtual void OnChangeKp(string battleCharaId, int value) => GetStatus(battleCharaId)?.ChangeKp(value);

    public virtual void OnChangeSp(string battleCharaId, float value) => GetStatus(battleCharaId)?.ChangeSp(value);

    public virtual void OnChangeCharacterName(string battleCharaId, string name) => GetStatus(battleCharaId)?.OnChangeName(name);

    public virtual void OnChangeActiveCharacter(string battleCharaId, bool value) =>
        GetStatus(battleCharaId)?.OnChangeActiveCharacter(value);

    public virtual void OnChangeIsDead(string battleCharaId, bool isDead) => GetStatus(battleCharaId)?.ChangeIsDead(isDead);

    public virtual void OnChangeBuffStatus(string battleCharaId, IBuffStatus[]? buffStatus) =>
        GetStatus(battleCharaId)?.ChangeBuff(buffStatus);

    public virtual void OnChangeAttribute(string battleCharaId, Attribute attribute) =>
        GetStatus(battleCharaId)?.ChangeAttribute(attribute);

    public virtual void OnChangeReserveEnemySkillInfo(string battleCharaId, ReserveEnemySkillInfo? info) =>
        GetStatus(battleCharaId)?.ChangeReserveEnemyInfo(info, SkillResultUtility.IsMyEffectedSkill(info));

    public virtual void OnSkillPreAction(string battleCharaId, BattleActionState state, EnemyGrade grade) =>
        GetStatus(battleCharaId)?.SkillPreAction(state, grade);

    public virtual void OnChangeIsBreak(string battleCharaId, bool isBreak) => GetStatus(battleCharaId)?.ChangeIsBreak(isBreak);

    public virtual void OnChangeIsExecutableSpAttack(string battleCharaId, bool value) =>
        GetStatus(battleCharaId)?.ChangeExecutableSpAttack(value);

    public virtual void OnChangeEnemyGrade(string battleCharaId, EnemyGrade enemyGrade) { }

    public virtual void OnChangeEnemySize(string battleCharaId, EnemySize size) { }

    public virtual void SetChangeCharacterAction(int index, Action onChangeCharacter) { }

    public virtual void OnChangeSkillFlashed(string battleCharaId, bool isSkillFlashed) { }

    public virtual void OnChangeCurrentChainSkill(string battleCharaId, ISkillData? currentChainSkill) { }

    public virtual void OnChangeCurrentChainSkillGear(string battleCharaId, int currentGear) { }

    public virtual void OnChangeTargetedCount(string charaId, int count) { }

    public virtual void OnChangeIsTargetedEnemy(string charaId, bool isTargetedEnemy) { }

    // ---- the tutorial

    public virtual void IsShowTutorialKPArrowChanged(bool isShow) { }

    public virtual void IsShowTutorialThumbArrowChanged(bool isShow) { }

    public virtual void IsShowTutorialSpArrowChanged(bool isShow) { }

    public virtual void IsOnChainTutorialChanged(bool isOnChainTutorial) { }
}
