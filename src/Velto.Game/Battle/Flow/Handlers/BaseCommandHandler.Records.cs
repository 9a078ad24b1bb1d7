namespace Velto.InGame;

// What the views are told of a command. It works out its result once, so these show what really happens, before it does.
public abstract partial class BaseCommandHandler
{
    /// <summary>True once for each command that the player at this machine gave himself.</summary>
    bool TakeMyTriggerCommand(string id)
    {
        var isMine = Controller.IsMyTriggerCommandSet(id);
        Controller.RemoveMyTriggerCommand(id);
        return isMine;
    }

    /// <summary>None when who strikes isn't in the battle.</summary>
    public virtual ChainSkillInfo? CreateChainSkillInfo(ChainSkillCommand command)
    {
        var data = command.ExtendCommandData;
        if (BattleWork.GetBattleCharacter(data.ExecuteCharacterId) is not { } character)
            return null;
        var result = command.GetChainSkillResult();
        var isMine = result is not null && TakeMyTriggerCommand(data.Id);
        // The own fighter moves since the tap, when nobody knew yet that he would lose himself in another skill.
        var seen = isMine ? character.ChainSkill.GetSafeValue(data.Gear)?.SkillData : result?.ExecuteSkillData;
        return new()
        {
            UserId = character.BattleUser.Id,
            ExecuteBattheCharaId = character.Id,
            SkillData = result?.ExecuteSkillData,
            SkillUniqueId = UniqueId(seen, data.Gear, SkillType.CHAIN),
            CommandResult = result is null
                ? null
                : new ChainSkillCommandResult
                {
                    IsSkillFlash = result.SkillFlash,
                    SkillResults = result.SkillResultList,
                    IsQuick = result.Quick,
                    IsConfusion = result.ConfusionAttack,
                    ChainSkillGear = result.Gear,
                    isMyTrigger = isMine,
                },
        };
    }

    /// <inheritdoc cref="CreateChainSkillInfo"/>
    public virtual ChargeSkillInfo? CreateChargeSkillInfo(ChargeSkillCommand command)
    {
        var data = command.ExtendCommandData;
        if (BattleWork.GetBattleCharacter(data.ExecuteCharacterId) is not { } character)
            return null;
        var result = command.GetChargeSkillResult();
        var isMine = result is not null && TakeMyTriggerCommand(data.Id);
        var seen = isMine ? character.ChargeSkill.GetSafeValue(data.ExecuteSkillIndex)?.SkillData : result?.ExecuteSkillData;
        return new()
        {
            UserId = character.BattleUser.Id,
            ExecuteBattheCharaId = character.Id,
            SkillData = result?.ExecuteSkillData,
            SkillUniqueId = UniqueId(
                seen,
                data.ExecuteSkillIndex,
                string.IsNullOrEmpty(data.PassiveSkillId) ? SkillType.CHARGE : SkillType.PASSIVE
            ),
            CommandResult = result is null
                ? null
                : new ChargeSkillCommandResult
                {
                    IsSkillFlash = result.SkillFlash,
                    SkillResults = result.SkillResultList,
                    IsConfusion = result.ConfusionAttack,
                    isMyTrigger = isMine,
                    ChargeSkillIndex = data.ExecuteSkillIndex,
                    PassiveSkillId = data.PassiveSkillId,
                },
        };
    }

    static string UniqueId(ISkillData? skill, int index, SkillType type) =>
        skill is null ? "" : SkillResultUtility.GetSkillUniqueId(skill.SkillId, index, type);

    /// <summary>One for each who strikes; to be asked for before the command is executed, as long as all still wait.</summary>
    public SpecialSkillInfo[] CreateSpecialSkillInfos(SpecialSkillCommand command) =>
        [
            .. BattleWork
                .PlayerParty.CrossWaitCharacters.Select(character => CreateSpecialSkillInfo(command, character))
                .OfType<SpecialSkillInfo>(),
        ];

    public virtual SpecialSkillInfo? CreateSpecialSkillInfo(SpecialSkillCommand command, BattleCharacter? battleChara)
    {
        if (battleChara is null)
            return null;
        var result = command.GetSpecialSkillResult(battleChara);
        return new()
        {
            UserId = battleChara.BattleUser.Id,
            ExecuteBattheCharaId = battleChara.Id,
            SkillData = result?.ExecuteSkillData,
            CommandResult = result is null ? null : Struck(result),
            ParentBattleCharaId = battleChara.IsPlayer() ? BattleWork.PlayerParty.CrossWaitParentBattleCharacter?.Id : null,
        };

        SpecialSkillCommandResult Struck(IBattleSkillResult result)
        {
            var waiting = BattleWork.PlayerParty.CrossWaitCharacterIds;
            var mine = BattleWork.GetMyActiveBattleCharacter().Id;
            return new()
            {
                SkillResults = result.SkillResultList,
                IsContainsMyCharacter = waiting.Contains(mine),
                crossWaitCharaIds = [.. waiting.Where(id => id != mine)],
            };
        }
    }

    /// <summary>Whom this blow has felled; none when nobody falls by it, or when all of them have been seen falling.</summary>
    public LastAttackSkillInfo? CreateLastAttackSkillInfo(string? battleCharaId, ISkillResult[]? results)
    {
        string[] fallen =
        [
            .. (results ?? [])
                .Where(static result => result.TargetType == BattleTargetType.BATTLE_CHARACTR)
                .Select(result => BattleWork.GetBattleCharacter(result.TargetId))
                .Where(target => target?.IsDead() == true && VMHelper.FindBattleCharaVM(target.Id) is { IsDead: false })
                .Select(static target => target!.Id),
        ];
        return fallen.Length == 0
            ? null
            : new()
            {
                ExecuteBattleCharaId = battleCharaId ?? "",
                TargetBattleCharaId = fallen,
                IsQuestClearAttack = VMHelper.WaveVM.CurrentWaveNum >= VMHelper.WaveVM.MaxWaveNum && VMHelper.IsCurrentWaveClear,
            };
    }

    public CrossWaitInfo CreateCrossWaitInfo(CrossWaitCommand command)
    {
        var data = command.ExtendCommandData;
        return new()
        {
            ExecuteBattleCharaId = data.ExecuteCharacterId,
            IsCancel = data.IsCancel,
            IsChild = data.IsChild,
        };
    }

    /// <inheritdoc cref="CreateChainSkillInfo"/>
    public DefenseInfo? CreateDefenseInfo(DefenseCommand command)
    {
        var data = command.ExtendCommandData;
        return BattleWork.GetBattleCharacter(data.ExecuteCharacterId) is not { } character
            ? null
            : new()
            {
                UserId = character.BattleUser.Id,
                ExecuteBattheCharaId = character.Id,
                State = (DefenseState)data.State,
                IsMyTrigger = TakeMyTriggerCommand(data.Id),
            };
    }

    // ---- the same for enemies

    static ChainSkillInfo CreateEnemyChainSkillInfo(BattleCharacter enemy, IBattleSkillResult result) =>
        new()
        {
            ExecuteBattheCharaId = enemy.Id,
            SkillData = result.ExecuteSkillData,
            SkillUniqueId = UniqueId(result.ExecuteSkillData, result.Gear, SkillType.CHAIN),
            CommandResult = new ChainSkillCommandResult { SkillResults = result.SkillResultList, ChainSkillGear = result.Gear },
        };

    static ChargeSkillInfo CreateEnemyChargeSkillInfo(BattleCharacter enemy, IBattleSkillResult result, int index) =>
        new()
        {
            ExecuteBattheCharaId = enemy.Id,
            SkillData = result.ExecuteSkillData,
            SkillUniqueId = UniqueId(result.ExecuteSkillData, index, SkillType.CHARGE),
            CommandResult = new ChargeSkillCommandResult { SkillResults = result.SkillResultList, ChargeSkillIndex = index },
        };

    static SpecialSkillInfo CreateEnemySpecialSkillInfo(BattleCharacter enemy, IBattleSkillResult result) =>
        new()
        {
            ExecuteBattheCharaId = enemy.Id,
            SkillData = result.ExecuteSkillData,
            CommandResult = new SpecialSkillCommandResult { SkillResults = result.SkillResultList },
        };
}
