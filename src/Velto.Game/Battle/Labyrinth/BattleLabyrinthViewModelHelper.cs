namespace Velto;

/// <summary>Also keeps the labyrinth's panels in step: who aims at whom, who waits for a cross, what connects, and the strategy.</summary>
public class BattleLabyrinthViewModelHelper : BattleViewModelHelper
{
    public const string LABYRINTH_BOSS_STATUS_ID = "LabyrinthBossUserStatus";
    const int BOSS_PANELS = 2;

    public BattleLabyrinthWork? BattleLabyrinthWork => BattleWork as BattleLabyrinthWork;

    // ---- the battle scene's

    public BattleStrategyViewModel StrategyVM => field ??= GetViewModel<BattleStrategyViewModel>()!;
    public IReadOnlyList<BattleLabyrinthChargeSkillSetViewModel> ChargeSkillSetVMs =>
        field ??= [.. GetViewModels<BattleLabyrinthChargeSkillSetViewModel>()];
    public IReadOnlyList<BattleLabyrinthSpSkillOperationViewModel> SpSkillOperationVMs =>
        field ??= [.. GetViewModels<BattleLabyrinthSpSkillOperationViewModel>()];
    public BattleLabyrinthChargeConnectViewModel ChargeConnectVM => field ??= GetViewModel<BattleLabyrinthChargeConnectViewModel>()!;
    public BattleLabyrinthPopupBGViewModel PopupBgVM => field ??= GetViewModel<BattleLabyrinthPopupBGViewModel>()!;
    public BattleLabyrinthSkillResultViewModel? LabyrinthSkillResultVM => SkillResultVM as BattleLabyrinthSkillResultViewModel;

    public IEnumerable<BattleLabyrinthCharacterViewModel> BattleLabyrinthCharaVM =>
        BattleCharaVM.OfType<BattleLabyrinthCharacterViewModel>();
    public IEnumerable<BattleLabyrinthCharacterViewModel> MyBattleLabyrinthCharaVMs =>
        MyBattleCharaVMs.OfType<BattleLabyrinthCharacterViewModel>();

    // ---- set-up

    public override async Routine SetupPlayerPartyVM(Action<int, int, string>? progress)
    {
        PlayerPartyVM.IsLabyrinthMode = true;
        await base.SetupPlayerPartyVM(progress);
        foreach (var character in MyBattleLabyrinthCharaVMs)
        {
            character.ChangeMyActiveCharacter.Subscribe(change => Controller.OnMyChangeChara(change.Argument)).EndWith(this);
            character.OnCompleteChargeSkillAction.Subscribe(_ => SyncChargeConnectVMOnCompleteChargeSkill()).EndWith(this);
        }
    }

    public override async Routine SetupEnemyPartyVM(Action<int, int, string>? progress)
    {
        EnemyPartyVM.IsLabyrinthMode = true;
        await base.SetupEnemyPartyVM(progress);
        foreach (
            var enemy in EnemyPartyVM
                .BattleUsers.SelectMany(static user => user.BattleCharacters)
                .OfType<BattleLabyrinthCharacterViewModel>()
        )
        {
            enemy.ChangeMyTargetingCharacter.Subscribe(tap => Controller.OnMyChangeTarget(tap.Argument)).EndWith(this);
            enemy.DeadComplete.Subscribe(_ => SyncPlayerCharacterTargetedCount()).EndWith(this);
        }
    }

    public override BattleUserViewModel CreateBattleUserVM(BattleUser battleUser) =>
        InitializeBattleUserVM(CreateViewModel<BattleLabyrinthUserViewModel>()!, battleUser);

    public override BattleCharacterViewModel CreateBattleCharaVM(BattleCharacter battleChara) =>
        InitializeBattleCharaVM(CreateViewModel<BattleLabyrinthCharacterViewModel>()!, battleChara);

    /// <summary>Nobody's chain skills are the player's own.</summary>
    public override void SetupChainSkillVM(BattleUserViewModel? myBattleUserVM) { }

    public override void SetupChargeSkillVM(BattleUserViewModel? myBattleUserVM)
    {
        // First: the descriptions of his charge skills find their buttons through his panel.
        SetupSpSkillOperationVM();
        foreach (var character in MyBattleCharaVMs)
        {
            if (ChargeSkillSetVMs.FirstOrDefault(set => set.Identifier == character.Index.ToString()) is not { } set)
                continue;
            set.BattleCharacter = character;
            foreach (var (index, slot) in set.ChargeSkills.Index())
            {
                slot.Index = index;
                slot.BattleChargeSkillSet = set;
            }
        }
    }

    public void SetupSpSkillOperationVM()
    {
        foreach (var character in MyBattleLabyrinthCharaVMs)
            SpSkillOperationVMs.FirstOrDefault(panel => panel.Identifier == character.Index.ToString())?.BattleCharacter = character;
    }

    public override void SetupPlayerStatusVM()
    {
        if (MyBattleUserVM is { } me)
            SetupUserStatusVM(MY_FIELD_STATUS_ID, me);
        SyncBattleUserVM();
    }

    /// <summary>Two bosses have a panel at the top; a third one has only that over his head.</summary>
    public override void SetupEnemyStatusVM()
    {
        var bosses = 0;
        foreach (var (place, userVM) in EnemyPartyVM.BattleUsers.Index())
        {
            SetupUserStatusVM(FIELD_ENEMY_STATUS_ID + place, userVM);
            if (bosses < BOSS_PANELS && userVM.ActiveBattleChara?.IsEnemyBoss() == true)
                (SetupUserStatusVM(LABYRINTH_BOSS_STATUS_ID + bosses++, userVM) as BattleLabyrinthUserStatusViewModel)?.IsHidden = false;
        }
        for (; bosses < BOSS_PANELS; bosses++)
            if (Named<BattleLabyrinthUserStatusViewModel>(LABYRINTH_BOSS_STATUS_ID + bosses) is { IsHidden: false } free)
                free.IsHidden = true;
    }

    // ---- every frame

    public override void SyncBattleUserVM()
    {
        base.SyncBattleUserVM();
        SyncChargeConnectVM();
    }

    public override void SyncBattleCharaVMOnEveryUpdate(BattleCharacter battleChara)
    {
        base.SyncBattleCharaVMOnEveryUpdate(battleChara);
        if (FindBattleCharaVM(battleChara.Id) is not BattleLabyrinthCharacterViewModel { IsCreated: true } charaVM)
            return;
        SyncTarget(battleChara, charaVM);
        Put(charaVM.IsTargetedEnemyProperty, battleChara.IsTargetedEnemy);
    }

    static void SyncTarget(BattleCharacter battleChara, BattleCharacterViewModel? battleCharaVM)
    {
        if (battleCharaVM is BattleLabyrinthCharacterViewModel charaVM && battleChara.TargettingBattleCharacter is { } target)
            Put(charaVM.TargetingCharacterIdProperty, target.Id);
    }

    public override void SyncBattleCharaVM(BattleCharacter battleChara, BattleCharacterViewModel? battleCharaVM)
    {
        base.SyncBattleCharaVM(battleChara, battleCharaVM);
        if (battleCharaVM is not BattleLabyrinthCharacterViewModel { IsCreated: true } charaVM)
            return;
        SyncTarget(battleChara, charaVM);
        Put(charaVM.IsAutoModeProperty, battleChara.BattleUser.IsAuto);
    }

    public override void SyncBattleChargeSkillVM()
    {
        var sets = ChargeSkillSetVMs;
        for (var i = 0; i < sets.Count; i++)
        {
            if (sets[i].BattleCharacter is not { } shown || BattleWork.GetBattleCharacter(shown.Id) is not { } character)
                continue;
            var slots = sets[i].ChargeSkills;
            for (var slot = 0; slot < slots.Count; slot++)
                if (character.ChargeSkill.GetSafeValue(slot) is { } skill)
                    Put(slots[slot].CoolDownTimeProperty, skill.GetCooldownTime());
        }
    }

    public void SyncStrategyVM()
    {
        Put(StrategyVM.CoolDownTimeProperty, BattleLabyrinthWork!.GetChangeAiTypeCoolDownGauge());
        if (StrategyVM.AiTypeInfo?.aiType != BattleWork.AiType)
            StrategyVM.AiTypeInfo = BattleWork.AiTypeInfo;
    }

    // ---- with commands

    public override void UpdateBattleCharaVMAfterSkillResult(BattleCharacter? battleChara, ISkillResult? result)
    {
        base.UpdateBattleCharaVMAfterSkillResult(battleChara, result);
        if (battleChara is not null && result is not null)
            SyncTarget(battleChara, FindBattleCharaVM(battleChara.Id));
    }

    public void SyncBattleCharaVMCrossWait(BattleCharacter battleChara)
    {
        if (FindBattleCharaVM(battleChara.Id) is not BattleLabyrinthCharacterViewModel charaVM)
            return;
        Put(charaVM.CrossWaitParentCharacterIdProperty, battleChara.BattleUser.BattleParty.CrossWaitParentBattleCharacter?.Id);
        Put(charaVM.IsSpExecutingProperty, battleChara.ActionState == BattleActionState.SPECIAL_SKILL);
        Put(charaVM.IsCrossWaitingProperty, battleChara.ActionState == BattleActionState.CROSS_WAIT_CHILD);
    }

    public void SyncPlayerCharacterTargetedCount()
    {
        foreach (var charaVM in MyBattleLabyrinthCharaVMs)
            Put(charaVM.TargetedCountProperty, GetTargetedCount(charaVM.Id));
    }

    public int GetTargetedCount(string charaId) =>
        EnemyParty.GetBattleCharacters(false).Count(enemy => !enemy.IsDead() && enemy.TargettingBattleCharacter?.Id == charaId);

    public void SyncChargeConnectVM()
    {
        var executed = BattleLabyrinthWork!.ExecutedChargeSkills;
        if (executed.Count == 0 || ChargeConnectVM.ExecutedSkills?.SequenceEqual(executed) != true)
            SyncChargeConnectVMOnCompleteChargeSkill();
    }

    // A copy: the rules go on filling their own list.
    public void SyncChargeConnectVMOnCompleteChargeSkill()
    {
        ChargeConnectVM.ExecutedSkills = [.. BattleLabyrinthWork!.ExecutedChargeSkills];
        ChargeConnectVM.IsSpecialChargeConnectReserved = BattleLabyrinthWork.IsSpecialChargeConnectReserved;
    }
}
