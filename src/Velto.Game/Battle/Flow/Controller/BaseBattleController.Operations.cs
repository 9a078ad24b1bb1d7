namespace Velto;

public abstract partial class BaseBattleController
{
    readonly HashSet<string> _myTriggerCommandSet = [];
    readonly HashSet<object> _unanswered = [];
    protected bool _isAutoMode;

    public bool IsAutoMode => _isAutoMode;

    /// <summary>He hasn't touched anything in this wave so far.</summary>
    public bool IsForceAutoMode { get; set; }

    public virtual void SetupMyOperationHandlers()
    {
        VMHelper.ChainSkillVM.FireChainSkill.Subscribe(fire => OnMyChainSkill(fire.Argument)).EndWith(this);
        foreach (var slot in VMHelper.ChargeSkillSetVM.ChargeSkills)
            slot.FireChargeSkill.Subscribe(_ => OnMyChargeSkill(slot.Index)).EndWith(this);
        VMHelper.ChargeSkillSetVM.AutoVM = VMHelper.AutoVM;
        VMHelper.CrossVM.SpecialSkillAttack.Subscribe(attack => OnMySpecialSkill(attack.Argument)).EndWith(this);

        var operation = VMHelper.OperationVM;
        operation.Defense.Subscribe(defense => OnMyDefense(defense.Argument)).EndWith(this);
        operation.DefenseCancel.Subscribe(cancel => OnMyDefense(cancel.Argument)).EndWith(this);
        operation.TargetingChange.Subscribe(change => OnMyChangeTarget(change.Argument)).EndWith(this);
        operation.AutoTargetingChange.Subscribe(change => OnMyAutoChangeTarget(change.Argument)).EndWith(this);
        operation.SpRegeneration.Subscribe(gather => OnMySpRegeneration(gather.Argument)).EndWith(this);
        VMHelper.MyUserStatusVM?.ChangeCharacter.Subscribe(change => OnMyChangeChara(change.Argument)).EndWith(this);
        operation.AutoVM = VMHelper.AutoVM;
    }

    /// <summary>
    /// What he does is shown at once. Until the rules have carried it out or refused it, his figure is ahead of them; from then on it
    /// follows them again.
    /// </summary>
    /// <returns>To be called when they have.</returns>
    protected Action AwaitRules()
    {
        var question = new object();
        _unanswered.Add(question);
        TellWhetherAhead();
        return () =>
        {
            _unanswered.Remove(question);
            TellWhetherAhead();
        };
    }

    void TellWhetherAhead() => VMHelper.MyBattleUserVM?.IsAheadOfRules = _unanswered.Count > 0;

    // ---- skills

    public virtual void OnMyChainSkill(bool isQuick)
    {
        IsForceAutoMode = false;
        BattleWork.ChainSkill(isQuick, AddMyTriggerCommandSet, AwaitRules());
    }

    public void OnMyChargeSkill(int chargeSkillIndex)
    {
        IsForceAutoMode = false;
        BattleWork.ChargeSkill(chargeSkillIndex, AddMyTriggerCommandSet, AwaitRules());
    }

    public void OnMyChargeSkill(string executeCharaId, int chargeSkillIndex)
    {
        IsForceAutoMode = false;
        BattleWork.ChargeSkill(executeCharaId, chargeSkillIndex, AddMyTriggerCommandSet, AwaitRules());
    }

    /// <summary>Only who began to wait gives the sign.</summary>
    public virtual void OnMySpecialSkill(SpecialSkillState state)
    {
        IsForceAutoMode = false;
        var isChild = BattleWork.PlayerParty.CrossWaitParentBattleUserId is { } parent && parent != BattleWork.MyBattleUser.Id;
        switch (state)
        {
            case SpecialSkillState.CROSS_WAIT or SpecialSkillState.CANCEL:
                BattleWork.CrossWait(isChild, state == SpecialSkillState.CANCEL, null, AwaitRules());
                break;
            case SpecialSkillState.EXECUTE when !isChild:
                BattleWork.SpecialSkill(SpecialSkillState.EXECUTE, AddMyTriggerCommandSet, AwaitRules());
                break;
            case SpecialSkillState.SP_REGENERATION_START or SpecialSkillState.SP_REGENERATION_END:
                Log.Error(LogUtils.BattleMain($"OnMySpecialSkill Invalid Status : State = {state}"));
                break;
        }
    }

    public void OnMySpRegeneration(SpecialSkillState state)
    {
        IsForceAutoMode = false;
        if (state == SpecialSkillState.SP_REGENERATION_START)
            BattleWork.SpRegenerationStart(null, AwaitRules());
        else if (state == SpecialSkillState.SP_REGENERATION_END)
            BattleWork.SpRegenerationEnd(null, AwaitRules());
        else
            Log.Error(LogUtils.BattleMain($"OnMySpRegeneration Invalid Status : State = {state}"));
    }

    public void OnMyDefense(DefenseState state)
    {
        IsForceAutoMode = false;
        BattleWork.Defense(state, AddMyTriggerCommandSet, AwaitRules());
    }

    // ---- whom he fights, and with whom

    public virtual void OnMyChangeTarget(TargetingChangeType type) => BattleWork.ChangeTarget(type, null, AwaitRules());

    public virtual void OnMyChangeTarget(string battleUserId) => BattleWork.ChangeTarget(battleUserId, null, AwaitRules());

    public virtual void OnMyAutoChangeTarget(string deadCharaId) => BattleWork.AutoChangePlayerTarget(deadCharaId);

    public virtual void OnMyChangeChara(string battleCharaId) => BattleWork.ChangeChara(battleCharaId, isAuto: false, null, AwaitRules());

    // ---- auto play

    public virtual void OnMyChangeAuto()
    {
        IsForceAutoMode = false;
        _isAutoMode = !_isAutoMode;
        var user = BattleWork.GetMyBattleUser();
        user.ChangeAuto(_isAutoMode);
        VMHelper.AutoVM.IsAuto = _isAutoMode;
        // The host's mind is awake anyway.
        if (!BattleWork.IsHost && user.IsAuto)
            BattleWork.StartAi();
        VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.BATTTLE_AUTO, _isAutoMode.ToString());
    }

    /// <summary>Who never touches his skills in a whole wave has put the game down: it plays on for him.</summary>
    public void ForceAutoMode()
    {
        if (IsForceAutoMode && !_isAutoMode)
        {
            OnMyChangeAuto();
            VMHelper.AutoVM.IsForceAuto = true;
            VMHelper.AutoVM.IsForceAuto = false;
        }
        IsForceAutoMode = true;
    }

    // ---- his own commands look different from those of others: they have begun before they were sent

    public void AddMyTriggerCommandSet(bool isError, ICommandData? data)
    {
        if (isError)
            Log.Error(
                LogUtils.BattleMain($"OnMyOperation Error : SenderUserID = {data?.SenderUserId} CommandType = {data?.GetCommandType()}")
            );
        else if (data is not null)
            _myTriggerCommandSet.Add(data.Id);
    }

    public bool IsMyTriggerCommandSet(string id) => _myTriggerCommandSet.Contains(id);

    public void RemoveMyTriggerCommand(string id) => _myTriggerCommandSet.Remove(id);
}
