namespace Velto;

// Four charge skills of one element in a row earn a fifth. Four kinds of skill together earn the best.
public partial class BattleLabyrinthWork
{
    Dictionary<SkillCategory, List<ChargeConnectMaster>> _chargeConnectSkillMaster = [];
    Dictionary<SkillCategory, SkillData> _chargeConnectCommonSkillMaster = [];

    /// <summary>The row that the player sees fill; a full one stays until it is used.</summary>
    public List<ChargeConnectSlotData> ExecutedChargeSkills =>
        BattleData.ReservedChargeConnects.TryPeek(out var first) ? first.SlotDataList : BattleData.ExecutedChargeSkills;
    public bool IsSpecialChargeConnectReserved => BattleData.ReservedChargeConnects.TryPeek(out var first) && first.IsSpecialChargeConnect;

    public void SetChargeConnectSkillMaster()
    {
        _chargeConnectSkillMaster = [];
        _chargeConnectCommonSkillMaster = [];
        foreach (var row in ServiceContainer.VeltoMasterToDictionaryManager.LabyrinthConnectPatternMasterMap.Values)
        {
            var category = GameState.Utility.SkillCategoryStringToEnum(row.base_skill_category);
            var skill = GameState.Utility.GetSkillDataFromMaster(row.skill_id);
            if (row.skill_category_patterns is not { } patterns)
            {
                _chargeConnectCommonSkillMaster[category] = skill!;
                continue;
            }
            var connect = new ChargeConnectMaster();
            foreach (var pattern in patterns)
                connect.Add(GameState.Utility.SkillCategoryStringToEnum(pattern), skill);
            if (!_chargeConnectSkillMaster.TryGetValue(category, out var connects))
                _chargeConnectSkillMaster[category] = connects = [];
            connects.Add(connect);
        }
    }

    // ---- filling the row

    public override void ChargeSkill(
        BattleCharacter? battleChara,
        int chargeSkillIndex,
        bool isPlayerAi,
        OnSent<IChargeSkillCommandData>? onComplete,
        Action? onExecutedCommand
    )
    {
        var canExecute = battleChara?.CanExecuteChargeSkill(chargeSkillIndex) == true;
        base.ChargeSkill(battleChara, chargeSkillIndex, isPlayerAi, onComplete, onExecutedCommand);
        if (canExecute)
            UpdateExecutedChargeSkillSlot(battleChara!.ChargeSkill[chargeSkillIndex], battleChara.Index);
    }

    public void UpdateExecutedChargeSkillSlot(ChargeSkillData executedSkill, int charaIndex)
    {
        BattleData.UpdateExecutedChargeSkills(executedSkill, charaIndex);
        var slots = BattleData.ExecutedChargeSkills;
        if (slots.Count < VeltoConfig.INGAME_LABYRINTH_CHARGE_CONNECT_UNIQUE_COUNT)
            return;
        if (
            GetChargeConnectSkillDataFromPatternMaster(slots[0]?.SkillData, [.. slots.Select(static slot => slot.SkillData.SkillId)]) is
            { } skill
        )
            BattleData.ReserveChargeConnect(skill);
        // A row that earns nothing makes room for the next.
        else
            BattleData.ClearExecutedChargeSkills();
    }

    // ---- what it earns

    /// <summary>For the row of these skills; the first one says of which kind and element.</summary>
    public ChargeConnectSkillData? GetChargeConnectSkillData(List<string> chargeConnectSkillIds) =>
        chargeConnectSkillIds is { Count: > 0 } ids && GameState.Utility.GetSkillDataFromMaster(ids[0]) is { } first
            ? GetChargeConnectSkillDataFromPatternMaster(first, [.. ids])
            : null;

    public ChargeConnectSkillData? GetChargeConnectSkillDataFromPatternMaster(ISkillData? baseSkillData, string[] chargeConnectSkillIds)
    {
        if (baseSkillData is null || chargeConnectSkillIds is not { Length: > 0 })
            return null;
        var categories = chargeConnectSkillIds
            .Select(static id => GameState.Utility.GetSkillDataFromMaster(id))
            .OfType<ISkillData>()
            .Select(static skill => skill.Category)
            .ToHashSet();
        if (categories.Count == VeltoConfig.INGAME_LABYRINTH_CHARGE_CONNECT_UNIQUE_COUNT)
        {
            categories.Remove(baseSkillData.Category);
            if (
                _chargeConnectSkillMaster
                    .GetValueOrDefault(baseSkillData.Category)
                    ?.Find(connect => connect.executeSkill is not null && categories.IsSubsetOf(connect.skillCategorys)) is
                { } found
            )
                return Connect(found.executeSkill, baseSkillData, true);
        }
        return GetChargeConnectCommonSkill(baseSkillData);
    }

    public ChargeConnectSkillData? GetChargeConnectCommonSkill(ISkillData baseSkillData) =>
        Connect(_chargeConnectCommonSkillMaster.GetValueOrDefault(baseSkillData.Category), baseSkillData, false);

    static ChargeConnectSkillData? Connect(SkillData? skill, ISkillData first, bool isSpecial) =>
        skill is null ? null : new(skill, isSpecial) { Attribute = first.Attribute };

    // ---- using it

    // Between two waves it would be refused, and so lost: it waits for the next one.
    public override void TryExecuteChargeConnect()
    {
        if (BattleProgressState != BattleProgressState.BATTLE)
            return;
        while (BattleData.ReservedChargeConnects.TryDequeue(out var next))
            ChargeConnect(next.ReservedSkillData.SkillId, next.ReservedSkillData.Attribute, next.IsSpecialChargeConnect);
    }

    public void ChargeConnect(
        string reservedChargeConnectId,
        Attribute chargeConnectAttribute,
        bool isSpecialChargeConnect,
        OnSent<IChargeConnectCommandData>? onComplete = null,
        Action? onExecutedCommand = null
    ) =>
        BattleCommandManager.SendChargeConnectCommand(
            reservedChargeConnectId,
            (int)chargeConnectAttribute,
            isSpecialChargeConnect,
            onComplete,
            onExecutedCommand,
            UsualRetries
        );

    public IBattleSkillResult? ExecuteChargeSkill(BattleCharacter executeBattleCharacter, ISkillData skillData, int randomSeed) =>
        BattleSkill.ExecuteChargeSkill(skillData, executeBattleCharacter, false, randomSeed);
}
