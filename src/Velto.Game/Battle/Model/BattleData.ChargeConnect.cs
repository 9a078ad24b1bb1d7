namespace Velto;

// In the labyrinth charge skills of one element, used one after the other, join to a stronger one.
public partial class BattleData
{
    /// <summary>Since the last connected skill, in their order.</summary>
    public List<ChargeConnectSlotData> ExecutedChargeSkills { get; set; } = [];

    /// <summary>Connected skills that wait for their moment.</summary>
    public Queue<ReservedChargeConnectData> ReservedChargeConnects { get; set; } = [];

    public void ClearExecutedChargeSkills() => ExecutedChargeSkills.Clear();

    /// <summary>Another element begins a new row.</summary>
    public void UpdateExecutedChargeSkills(ChargeSkillData? executedSkill, int charaIndex)
    {
        if (executedSkill?.SkillData is not { } skill)
            return;
        if (ExecutedChargeSkills.Exists(slot => slot?.SkillData is { } before && before.Attribute != skill.Attribute))
            ExecutedChargeSkills.Clear();
        ExecutedChargeSkills.Add(new ChargeConnectSlotData(skill, charaIndex, executedSkill.Index));
    }

    public void ReserveChargeConnect(ChargeConnectSkillData reserved)
    {
        ReservedChargeConnects.Enqueue(
            new ReservedChargeConnectData
            {
                SlotDataList = ExecutedChargeSkills,
                ReservedSkillData = reserved,
                IsSpecialChargeConnect = reserved.IsSpecialConnect,
            }
        );
        ExecutedChargeSkills = [];
    }

    // ---- for storing and restoring: only the skills' ids travel

    public List<string>? GetLabyrinthChargeConnectExecutedSkillIdList() => ExecutedChargeSkills is { Count: > 0 } slots ? Ids(slots) : null;

    public List<List<string>>? GetLabyrinthReservedChargeConnectList() =>
        ReservedChargeConnects is { Count: > 0 } reserved
            ? [.. reserved.Where(static each => each.SlotDataList is { Count: > 0 }).Select(static each => Ids(each.SlotDataList))]
            : null;

    static List<string> Ids(List<ChargeConnectSlotData> slots) => [.. slots.Select(static slot => slot.SkillData.SkillId)];

    public List<ChargeConnectSlotData> GetChargeConnectSlotData(List<string>? skillIds) =>
        [.. (skillIds ?? []).Select(static id => new ChargeConnectSlotData(GameState.Utility.GetSkillDataFromMaster(id, 0), 0, 0))];

    public Queue<ReservedChargeConnectData> GetLabyrinthReservedChargeConnectQueue(
        List<List<string>>? reservedChargeConnectList,
        Func<List<string>, ChargeConnectSkillData>? getMasterFunc
    )
    {
        var queue = new Queue<ReservedChargeConnectData>();
        foreach (var ids in reservedChargeConnectList ?? [])
            if (ids is { Count: > 0 } && getMasterFunc?.Invoke(ids) is { } skill)
                queue.Enqueue(
                    new ReservedChargeConnectData
                    {
                        SlotDataList = GetChargeConnectSlotData(ids),
                        ReservedSkillData = skill,
                        IsSpecialChargeConnect = skill.IsSpecialConnect,
                    }
                );
        return queue;
    }
}
