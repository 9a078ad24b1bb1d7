/*
 * Hands the player's actions on to BattleWork and remembers which commands came from them. Every
 * skill, defense or regeneration call clears _isForceAutoMode; ForceAutoMode, called when a later
 * wave starts, turns auto mode on if the flag is still set, and sets it anew. Ids gathered by
 * AddMyTriggerCommandSet are taken out again by TakeMyTriggerCommand when the command is prepared
 * for the screen.
 */
namespace Velto;

// The player's hands on the controls. Who never touches his skills in a whole wave has put the game down: it plays on for him.
public partial class BattleFlow
{
    readonly HashSet<string> _myTriggerCommandSet = [];
    /// <summary>
    /// _isForceAutoMode doesn't say that auto mode is on, only that no skill has been touched since
    /// it was last set.
    /// </summary>
    bool _isAutoMode,
        _isForceAutoMode;

    public void ChainSkill(bool isQuick)
    {
        _isForceAutoMode = false;
        BattleWork.ChainSkill(isQuick, AddMyTriggerCommandSet);
    }

    public void ChargeSkill(int chargeSkillIndex)
    {
        _isForceAutoMode = false;
        BattleWork.ChargeSkill(chargeSkillIndex, AddMyTriggerCommandSet);
    }

    public void ChargeSkill(string executeCharaId, int chargeSkillIndex)
    {
        _isForceAutoMode = false;
        BattleWork.ChargeSkill(executeCharaId, chargeSkillIndex, AddMyTriggerCommandSet);
    }

    /// <summary>Only who began to wait gives the sign.</summary>
    public void SpecialSkill(SpecialSkillState state)
    {
        _isForceAutoMode = false;
        // With no parent yet this is false, so the first to wait becomes no child. A child's
        // EXECUTE matches no case below and does nothing.
        var isChild = BattleWork.PlayerParty.CrossWaitParentBattleUserId is { } parent && parent != BattleWork.MyBattleUser.Id;
        switch (state)
        {
            case SpecialSkillState.CROSS_WAIT or SpecialSkillState.CANCEL:
                BattleWork.CrossWait(isChild, state == SpecialSkillState.CANCEL);
                break;
            case SpecialSkillState.EXECUTE when !isChild:
                BattleWork.SpecialSkill(SpecialSkillState.EXECUTE, AddMyTriggerCommandSet);
                break;
            case SpecialSkillState.SP_REGENERATION_START or SpecialSkillState.SP_REGENERATION_END:
                Log.Error(LogUtils.BattleMain($"OnMySpecialSkill Invalid Status : State = {state}"));
                break;
        }
    }

    public void SpRegeneration(SpecialSkillState state)
    {
        _isForceAutoMode = false;
        if (state == SpecialSkillState.SP_REGENERATION_START)
            BattleWork.SpRegenerationStart();
        else if (state == SpecialSkillState.SP_REGENERATION_END)
            BattleWork.SpRegenerationEnd();
        else
            Log.Error(LogUtils.BattleMain($"OnMySpRegeneration Invalid Status : State = {state}"));
    }

    public void Defense(DefenseState state)
    {
        _isForceAutoMode = false;
        BattleWork.Defense(state, AddMyTriggerCommandSet);
    }

    public void ChangeAuto() => ChangeAuto(false);

    void ChangeAuto(bool isForced)
    {
        _isAutoMode = !_isAutoMode;
        var user = BattleWork.GetMyBattleUser();
        user.ChangeAuto(_isAutoMode);
        Show.Auto(_isAutoMode, isForced);
        // The host's mind is awake anyway.
        if (!BattleWork.IsHost && user.IsAuto)
            BattleWork.StartAi();
        // Startup reads this back and compares it with "True". A forced change is saved as well.
        VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.BATTTLE_AUTO, _isAutoMode.ToString());
    }

    void ForceAutoMode()
    {
        // Untouched through wave 1, the flag turns auto on at wave 2. One chain skill in wave 1
        // clears it: wave 2 then only sets it again, and wave 3 is the earliest to switch.
        if (_isForceAutoMode && !_isAutoMode)
            ChangeAuto(true);
        _isForceAutoMode = true;
    }

    // ---- the player's own commands look different from those of others

    void AddMyTriggerCommandSet(bool isError, ICommandData? data)
    {
        if (isError)
            Log.Error(
                LogUtils.BattleMain($"OnMyOperation Error : SenderUserID = {data?.SenderUserId} CommandType = {data?.GetCommandType()}")
            );
        else if (data is not null)
            _myTriggerCommandSet.Add(data.Id);
    }

    /// <summary>
    /// Remove is true only while the id is in the set, so asking uses the mark up: a second call
    /// for the same command gives false.
    /// </summary>
    public override bool TakeMyTriggerCommand(string id) => _myTriggerCommandSet.Remove(id);
}
