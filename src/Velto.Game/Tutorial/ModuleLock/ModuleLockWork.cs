/*
 * Maps lockable features to the quests that open them, and quests back to their features. Init
 * rebuilds both dictionaries from the module_lock master rows through Bind, so the condition sets
 * and the player's quests must be loaded before it. The lookups then read only these dictionaries.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Tells which features are locked, and which quest opens them.</summary>
public class ModuleLockWork : BaseWork
{
    readonly Dictionary<ModuleLockDefine.Target, IQuestData> _targetToModuleDic = [];
    readonly Dictionary<string, List<ModuleLockDefine.Target>> _questIdToModuleDic = [];

    public void Init()
    {
        _targetToModuleDic.Clear();
        _questIdToModuleDic.Clear();
        foreach (var row in GameState.Master.module_lock?.data ?? [])
        {
            // A missing condition set, a null list and an empty one all end here; the row is
            // skipped, and its feature counts as open unless another row binds it.
            if (Works.ConditionDataManager.GetData(row.condition_set_id)?.Conditions is not { Length: > 0 } conditions)
            {
                Log.Error("conditions is null.");
                continue;
            }
            foreach (var condition in conditions)
                if (condition.QuestId.IsNotNullOrEmpty())
                    Bind(row.module_lock_id, condition.QuestId);
        }
        _workStatus = WorkStatus.IDLE;
        _isInit = true;
    }

    public IQuestData? GetQuestByTarget(ModuleLockDefine.Target target) => _targetToModuleDic.GetValueOrDefault(target);

    /// <summary>
    /// A feature without a quest fails the pattern on null and so counts as open.
    /// </summary>
    public bool IsLocked(ModuleLockDefine.Target target) => GetQuestByTarget(target) is { IsClear: false };

    /// <summary>
    /// Returns -1 when no quest is bound, so callers must not take it for a chapter.
    /// </summary>
    public int GetTargetChapter(ModuleLockDefine.Target target) => GetQuestByTarget(target)?.Chapter ?? -1;

    /// <summary>What clearing the quest opens; null when that is nothing.</summary>
    public List<ModuleLockDefine.Target>? GetModuleLockTargetByQuestId(string questId) => _questIdToModuleDic.GetValueOrDefault(questId);

    void Bind(string targetName, string questId)
    {
        if (Works.UserQuestDataManager.GetData(questId) is not { } quest)
        {
            Log.Error("invalid questid.");
            return;
        }
        var target = EnumUtils.Parse(targetName, true, ModuleLockDefine.Target.NONE);
        if (target == ModuleLockDefine.Target.NONE)
        {
            Log.Error("invalid target.");
            return;
        }
        // When several quests name one target, the last one bound wins here, while the other
        // dictionary keeps the target under each quest.
        _targetToModuleDic[target] = quest;
        if (!_questIdToModuleDic.TryGetValue(questId, out var targets))
            _questIdToModuleDic[questId] = targets = [];
        targets.Add(target);
    }
}
