namespace Velto;

// Players join their special skills: the first one waits for the others, then all strike together.
public partial class BattleParty
{
    readonly HashSet<string> _isCrossWaitLocalSet = [];
    readonly OrderedDictionary<string, BattleCharacter> _crossCharacterMap = [];
    long _crossWaitEndTime;

    /// <summary>Who began to wait; none when nobody waits.</summary>
    public BattleCharacter? CrossWaitParentBattleCharacter { get; set; }
    public string? CrossWaitParentBattleUserId => CrossWaitParentBattleCharacter?.BattleUser.Id;
    public bool IsSpecialSkillSending { get; set; }
    public bool IsSpecialSkillExecuting { get; private set; }

    public void SetSpecialSkillSending() => IsSpecialSkillSending = true;

    public void SetSpecialSkillExecuting() => IsSpecialSkillExecuting = true;

    public int CrossWaitCount => _crossCharacterMap.Count;

    /// <summary>In the order in which they came.</summary>
    public List<BattleCharacter> CrossWaitCharacters =>
        [.. _crossCharacterMap.Values.OrderBy(static character => character.LastCrossWaitAddedTime)];
    public List<string> CrossWaitCharacterIds => [.. CrossWaitCharacters.Select(static character => character.Id)];

    /// <summary>Also while he guards or gathers SP: he strikes with them all the same.</summary>
    public bool WaitsInCross(BattleCharacter character) => !IsSpecialSkillExecuting && _crossCharacterMap.ContainsKey(character.Id);

    public BattleCharacter? GetCrossWaitBattleCharacter(string battleUserId) =>
        GetBattleUser(battleUserId)?.BattleCharacters.FirstOrDefault(character => _crossCharacterMap.ContainsKey(character.Id));

    public void AddCrossWait(BattleCharacter addCharacter, bool isChild)
    {
        if (
            IsSpecialSkillExecuting
            || addCharacter.IsDead()
            || addCharacter.IsCanNotAct()
            || addCharacter.IsSpecialSeal
            || _crossCharacterMap.ContainsKey(addCharacter.Id)
        )
            return;
        if (CrossWaitParentBattleCharacter is not null)
            addCharacter.ActionState = BattleActionState.CROSS_WAIT_CHILD;
        else
        {
            if (isChild)
                return;
            IsSpecialSkillSending = false;
            IsSpecialSkillExecuting = false;
            CrossWaitParentBattleCharacter = addCharacter;
            _crossWaitEndTime = BattleDateTime.AddMilliSeconds(VeltoConfig.INGAME_FINAL_CROSS_WAIT_TIME);
            addCharacter.ActionState = BattleActionState.CROSS_WAIT_PARENT;
        }
        addCharacter.OnCrossWait();
        _isCrossWaitLocalSet.Add(addCharacter.Id);
        _crossCharacterMap[addCharacter.Id] = addCharacter;
    }

    /// <summary>When the first one leaves, all do.</summary>
    public void CancelCrossWait(BattleCharacter cancelCharacter)
    {
        if (!_crossCharacterMap.ContainsKey(cancelCharacter.Id))
            return;
        if (cancelCharacter == CrossWaitParentBattleCharacter)
        {
            CancelAllCrossWait();
            return;
        }
        _crossCharacterMap.Remove(cancelCharacter.Id);
        _isCrossWaitLocalSet.Remove(cancelCharacter.Id);
        cancelCharacter.ActionState = BattleActionState.IDLE;
    }

    public void CancelAllCrossWait()
    {
        if (_crossCharacterMap.Count == 0)
            return;
        foreach (var character in _crossCharacterMap.Values)
            character.ActionState = BattleActionState.IDLE;
        CrossWaitEnd();
    }

    public void CrossWaitEnd()
    {
        CrossWaitParentBattleCharacter = null;
        _crossWaitEndTime = 0;
        IsSpecialSkillSending = false;
        IsSpecialSkillExecuting = false;
        _isCrossWaitLocalSet.Clear();
        _crossCharacterMap.Clear();
    }

    /// <summary>True once for a character that can't go on waiting.</summary>
    public bool CheckCrossWaitCancel(BattleCharacter? checkCharacter) =>
        checkCharacter is not null
        && _isCrossWaitLocalSet.Contains(checkCharacter.Id)
        && (checkCharacter.IsDead() || checkCharacter.IsCanNotAct() || checkCharacter.IsSpecialSeal)
        && _isCrossWaitLocalSet.Remove(checkCharacter.Id);

    /// <summary>Whether the time has come to strike. For those whom the host plays it doesn't wait.</summary>
    public bool CheckExecuteCrossSpecialSkill(bool isHost, bool isSoloMode)
    {
        if (CrossWaitParentBattleCharacter is not { } parent || IsSpecialSkillSending)
            return false;
        if (isHost && !isSoloMode && parent.BattleUser.IsNpc)
            return true;
        return _isCrossWaitLocalSet.Contains(parent.Id) && _crossWaitEndTime != 0 && _crossWaitEndTime < BattleDateTime.GetNow();
    }
}
