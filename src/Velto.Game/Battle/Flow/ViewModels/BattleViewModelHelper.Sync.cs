namespace Velto;

// Every frame copies what time changes. HP, deaths and buffs wait for a command, so that they change when its blow is seen.
public partial class BattleViewModelHelper
{
    static readonly List<BattleUser> Nobody = [];

    List<BattleUser> ShownEnemies => IsCurrentWaveShown ? EnemyParty.BattleUsers : Nobody;

    void ForEachUser(Action<BattleViewModelHelper, BattleUser> sync)
    {
        foreach (var user in PlayerParty.BattleUsers)
            sync(this, user);
        foreach (var user in ShownEnemies)
            sync(this, user);
    }

    public void SyncWaveVM()
    {
        WaveVM.CurrentWaveNum = BattleWork.CurrentWaveIndex + 1;
        WaveVM.EnemyGrade = BattleWork.CurrentEnemyGrade;
    }

    // ---- users

    public virtual void SyncBattleUserVM() => ForEachUser(static (helper, user) => helper.SyncBattleUserVM(user));

    public void SyncBattleUserVM(string userId) => SyncBattleUserVM(BattleWork.GetBattleUser(userId));

    public void SyncBattleUserVM(BattleUser? battleUser)
    {
        if (battleUser is { IsActive: true })
            SyncBattleUserVMNonActiveCheck(battleUser);
    }

    public void SyncBattleUserVMNonActiveCheck(string userId) => SyncBattleUserVMNonActiveCheck(BattleWork.GetBattleUser(userId));

    public void SyncBattleUserVMNonActiveCheck(BattleUser? battleUser)
    {
        if (battleUser is not null && UserVMOf(battleUser) is { } userVM)
            SyncUser(battleUser, userVM, changesFront: true);
    }

    public void SyncAllBattleUserVMOnEveryUpdate() => ForEachUser(static (helper, user) => helper.SyncBattleUserVMOnEveryUpdate(user));

    public void SyncBattleUserVMOnEveryUpdate(BattleUser battleUser)
    {
        if (!battleUser.IsActive || UserVMOf(battleUser) is not { } userVM)
            return;
        // A dead one stays in front while he falls.
        SyncUser(battleUser, userVM, changesFront: battleUser.GetCharacter(userVM.ActiveBattleCharaId!)?.IsDead() != true);
        Put(userVM.IsAutoModeProperty, battleUser.IsAuto);
        userVM.MirroredAt = Clock.Frame;
    }

    BattleUserViewModel? UserVMOf(BattleUser user)
    {
        var userVM = FindBattleUserVM(user.Id);
        if (userVM is null)
            Log.Error(LogUtils.BattleMain("BattleUserVM is null. ID = " + user.Id));
        return userVM;
    }

    void SyncUser(BattleUser user, BattleUserViewModel userVM, bool changesFront)
    {
        if (user.TargettingBattleUser is { } target)
            Put(userVM.TargetingUserIdProperty, target.Id);
        if (changesFront)
            SyncFront(user, userVM);
        Put(userVM.SwapCooldownParcentageProperty, user.GetSwapCooldownGauge());
        Put(userVM.IsSwapSealedProperty, user.ActiveBattleCharacter.IsCharacterSwapSeal);
        Put(userVM.IsNpcProperty, user.IsNpc);
        Put(userVM.IsHelperProperty, user.IsHelper);
        Put(userVM.BattleUserStatusProperty, user.BattleUserStatus);
    }

    void SyncFront(BattleUser user, BattleUserViewModel userVM)
    {
        var frontId = user.ActiveBattleCharacter.Id;
        if (userVM.ActiveBattleCharaId == frontId || FindBattleCharaVM(frontId) is not { } front)
            return;
        userVM.ActiveBattleChara?.IsActiveCharacter = false;
        userVM.ActiveBattleCharaId = frontId;
        userVM.ActiveBattleChara = front;
        front.IsActiveCharacter = true;
    }

    // ---- characters

    public void SyncBattleCharaVMOnEveryUpdate() =>
        ForEachUser(
            static (helper, user) =>
            {
                if (user.IsAlive)
                    foreach (var character in user.BattleCharacters)
                        helper.SyncBattleCharaVMOnEveryUpdate(character);
            }
        );

    public virtual void SyncBattleCharaVMOnEveryUpdate(BattleCharacter battleChara)
    {
        if (FindBattleCharaVM(battleChara.Id) is not { IsCreated: true } charaVM)
            return;
        SyncGauges(battleChara, charaVM);
        SyncSpecialReadiness(battleChara, charaVM);
        Put(charaVM.IsSkillFlashedProperty, battleChara.IsSkillFlash);
        SyncAnnouncement(battleChara, charaVM);
    }

    public void SyncBattleCharaVM() =>
        ForEachUser(
            static (helper, user) =>
            {
                if (user.IsActive)
                    foreach (var character in user.BattleCharacters)
                        helper.SyncBattleCharaVM(character);
            }
        );

    public void SyncBattleCharaVMByUserId(string userId) =>
        SyncBattleCharaVM((PlayerParty.GetBattleUser(userId) ?? EnemyParty.GetBattleUser(userId))?.BattleCharacters ?? []);

    public void SyncBattleCharaVM(string battleCharaId)
    {
        if (FindBattleCharaVM(battleCharaId) is { } charaVM)
            SyncBattleCharaVM(charaVM);
        else
            Log.Error("BattleCharaVM Not Found , ID : " + battleCharaId);
    }

    public void SyncBattleCharaVM(BattleCharacterViewModel battleCharaVM)
    {
        if (BattleWork.GetBattleCharacter(battleCharaVM.Id) is { } character)
            SyncBattleCharaVM(character, battleCharaVM);
    }

    public void SyncBattleCharaVM(BattleCharacter battleChara) => SyncBattleCharaVM(battleChara, FindBattleCharaVM(battleChara.Id));

    public void SyncBattleCharaVM(IEnumerable<BattleCharacter> battleCharas)
    {
        foreach (var character in battleCharas)
            SyncBattleCharaVM(character);
    }

    public virtual void SyncBattleCharaVM(BattleCharacter battleChara, BattleCharacterViewModel? battleCharaVM)
    {
        if (battleCharaVM is not { IsCreated: true })
        {
            Log.Error(
                $"BattleCharaVM is null or BattleCharaVM is not Created : ID = {battleChara.Id} BattleCharaVM == null = {battleCharaVM is null}"
            );
            return;
        }
        Put(battleCharaVM.HPProperty, battleChara.Hp);
        Put(battleCharaVM.IsDeadProperty, battleChara.IsDead());
        SyncAnnouncement(battleChara, battleCharaVM);
        SyncBuffs(battleChara, battleCharaVM);
        SyncGauges(battleChara, battleCharaVM);
        SyncBreak(battleChara, battleCharaVM);
        SyncSpecialReadiness(battleChara, battleCharaVM);
    }

    static void SyncGauges(BattleCharacter character, BattleCharacterViewModel charaVM)
    {
        Put(charaVM.KPProperty, character.Kp);
        Put(charaVM.SPProperty, character.SpParsentage);
        Put(charaVM.ChainSkillGearProperty, character.CurrentSkillGear);
        Put(charaVM.CurrentChainSkillProperty, character.CurrentChainSkill);
        Put(charaVM.ActionStateProperty, character.ActionState);
        Put(charaVM.IsInCrossProperty, character.BattleUser.BattleParty.WaitsInCross(character));
    }

    void SyncSpecialReadiness(BattleCharacter character, BattleCharacterViewModel charaVM) =>
        Put(charaVM.IsExecutableSpAttackProperty, character.CanExecuteSpecialSkill() && !PlayerParty.IsSpecialSkillExecuting);

    // Who comes into a fight that others have begun never saw the command that announced it.
    static void SyncAnnouncement(BattleCharacter character, BattleCharacterViewModel charaVM) =>
        Put(charaVM.ReserveEnemySkillProperty, character.ReserveEnemySkillInfo.IsReserved() ? character.ReserveEnemySkillInfo : null);

    public static void SyncBuffs(BattleCharacter character, BattleCharacterViewModel charaVM)
    {
        SyncAilments(character, charaVM);
        charaVM.BuffStatusArray = character.Buff.GetShowBuffStatus();
    }

    static void SyncAilments(BattleCharacter character, BattleCharacterViewModel charaVM)
    {
        foreach (var ailment in ShownAilment.All)
            Put(ailment.Flag(charaVM), ailment.Suffers(character));
    }

    void SyncBreak(BattleCharacter character, BattleCharacterViewModel charaVM)
    {
        if (charaVM.IsBreak == character.IsBreak || character.IsBreak && IsToBeBroken(character.Id))
            return;
        charaVM.IsBreak = character.IsBreak;
        if (charaVM.IsBreak)
            Tell(LogLine(null, BattleLogType.BREAK_ENEMY, "INGAME_BATTLE_LOG_BREAK_ENEMY"));
    }

    /// <summary>The rules are ahead: the blow that breaks its stance hasn't landed yet. A special skill's takes seconds.</summary>
    bool IsToBeBroken(string id) => BlowsUnderWay.Exists(blow => Array.Exists(blow, result => result.IsBreak && result.TargetId == id));

    // ---- the rest of the screen

    public virtual void SyncBattleChargeSkillVM()
    {
        var skills = MyBattleUser.ActiveBattleCharacter.ChargeSkill;
        var slots = ChargeSkillSetVM.ChargeSkills;
        for (var i = 0; i < slots.Count; i++)
            if (skills.GetSafeValue(i) is { } skill)
                Put(slots[i].CoolDownTimeProperty, skill.GetCooldownTime());
    }

    /// <summary>The results of skills that the rules have applied and nobody has seen yet: no victim falls and no hit is counted before.</summary>
    public List<ISkillResult[]> BlowsUnderWay { get; } = [];

    public void SyncBattleComboVM()
    {
        var party = PlayerParty;
        var seen = party.ComboCount;
        foreach (var blow in BlowsUnderWay)
        foreach (var result in blow)
            if (result.TargetId == party.Id)
                seen -= result.AddComboCount;
        Put(ComboVM.ComboCountProperty, Math.Max(0, seen));
        Put(ComboVM.ComboTimeLeftRatioProperty, party.ComboTimeLeftRatio);
    }

    public void SyncBattleRewardVM()
    {
        if (BattleWork.GetCurrentTotalDropRewards() is { Length: > 0 } rewards)
            RewardVM.RewardList = rewards;
    }

    /// <summary>Somebody has been seen falling, to the end.</summary>
    public virtual void OnDeadComplete(string battleCharaId)
    {
        if (BattleWork.GetBattleCharacter(battleCharaId) is not { BattleUser: var user } character)
        {
            Log.Error(LogUtils.BattleMain("BattleCharacter is NULL : battleChara ID = " + battleCharaId));
            return;
        }
        LogDeath(character);
        // However it died, the counters know of its drops when their trail arrives.
        if (character.IsEnemy())
            SyncBattleRewardVM();
        if (FindBattleCharaVM(battleCharaId) is not { BattleUser: { } userVM })
        {
            Log.Error(LogUtils.BattleMain("BattleCharacterVM is NULL : battleChara ID = " + battleCharaId));
            return;
        }
        Put(userVM.IsAllCharacterDeadProperty, user.IsDead);
        var isWon = BattleWork.IsLastWave() && IsCurrentWaveClear;
        if (user.Id == BattleWork.MyUserId && user.IsDead && !Controller.IsContinueWait && !isWon)
            Controller.StartWaitContinueBattle();
    }
}
