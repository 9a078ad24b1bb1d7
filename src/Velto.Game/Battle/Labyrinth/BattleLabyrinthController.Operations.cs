namespace Velto;

// Each character has skills of its own, and a special skill that begins a wait for the others or joins it.
public partial class BattleLabyrinthController
{
    public override void SetupMyOperationHandlers()
    {
        var screen = LabyrinthVMHelper;
        foreach (var set in screen.ChargeSkillSetVMs)
        {
            foreach (var slot in set.ChargeSkills)
                slot.FireChargeSkill.Subscribe(_ => FireChargeSkill(set, slot.Index)).EndWith(this);
            set.AutoVM = VMHelper.AutoVM;
        }
        foreach (var panel in screen.SpSkillOperationVMs)
            panel.LabyrinthCrossWait.Subscribe(wait => OnMyLabyrinthCrossWait(wait.Argument)).EndWith(this);
        VMHelper.CrossVM.SpecialSkillAttack.Subscribe(attack => OnMyLabyrinthSpecialSkill(attack.Argument)).EndWith(this);

        var operation = VMHelper.OperationVM;
        operation.AutoTargetingChange.Subscribe(change => OnMyAutoChangeTarget(change.Argument)).EndWith(this);
        operation.TargetingChange.Subscribe(change => OnMyChangeTarget(change.Argument)).EndWith(this);
        operation.SpRegeneration.Subscribe(gather => OnMySpRegeneration(gather.Argument)).EndWith(this);
        operation.AutoVM = VMHelper.AutoVM;

        screen.StrategyVM.IsInitialized = true;
        screen.StrategyVM.ChangeCurrentAiType.Subscribe(change => ChooseStrategy(change.Argument)).EndWith(this);
        screen.ChargeConnectVM.NoticeConnectSlotFilled.Subscribe(_ => OnChargeConnectSlotFilled()).EndWith(this);
    }

    void FireChargeSkill(BattleLabyrinthChargeSkillSetViewModel set, int chargeSkillIndex)
    {
        if (set.BattleCharacter is { } character)
            OnMyChargeSkill(character.Id, chargeSkillIndex);
    }

    void ChooseStrategy(BattleAiType type)
    {
        BattleWork.SetBattleAiType(type);
        LabyrinthVMHelper.SyncStrategyVM();
    }

    /// <param name="battleCharacterId">An enemy, at whom everybody aims from now on.</param>
    public override void OnMyChangeTarget(string battleCharacterId) => BattleWork.ChangeTargetCharaAll(battleCharacterId);

    public override void OnMyChangeAuto()
    {
        _isAutoMode = !_isAutoMode;
        var user = BattleWork.GetMyBattleUser();
        user.ChangeAuto(_isAutoMode);
        VMHelper.AutoVM.IsAuto = _isAutoMode;
        // Whoever takes over shall not find somebody waiting for him.
        var party = user.BattleParty;
        if (party.CrossWaitParentBattleCharacter is { } waiting && !party.IsSpecialSkillExecuting)
            BattleWork.CrossWait(waiting.Id, isChild: false, isCancel: true);
        if (VMHelper.IsCurrentWaveShown)
            VMHelper.SyncBattleCharaVM();
        VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.BATTTLE_AUTO, _isAutoMode.ToString());
    }

    public void OnMyLabyrinthCrossWait(CharacterCrossWaitInfo info) =>
        BattleWork.CrossWait(info.CharaId, info.IsChild, isCancel: false, null, AwaitRules());

    public void OnMyLabyrinthSpecialSkill(SpecialSkillState state)
    {
        IsForceAutoMode = false;
        if (state is not (SpecialSkillState.CANCEL or SpecialSkillState.EXECUTE))
        {
            Log.Error("Invalid SpecialSkillState : " + state);
            return;
        }
        // The wait may have run out in this moment.
        if (BattleWork.PlayerParty.CrossWaitParentBattleCharacter is not { } parent)
            return;
        if (state == SpecialSkillState.CANCEL)
            BattleWork.CrossWait(parent.Id, isChild: false, isCancel: true, null, AwaitRules());
        else
            BattleWork.SpecialSkill(parent.Id, SpecialSkillState.EXECUTE, AddMyTriggerCommandSet, AwaitRules());
    }

    public void OnChargeConnectSlotFilled() =>
        LabyrinthVMHelper.ChargeConnectVM.IsSpecialChargeConnectReserved = LabyrinthBattleWork.IsSpecialChargeConnectReserved;
}
