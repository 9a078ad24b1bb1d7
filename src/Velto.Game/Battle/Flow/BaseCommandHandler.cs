namespace Velto.InGame;

/// <summary>Leads commands through their two steps and writes down what a screen needs to show them.</summary>
public abstract class BaseCommandHandler : BaseController
{
    public IBattleWork BattleWork { get; protected set; } = null!;

    /// <summary>While players' special skills are shown, the dead stand a little longer.</summary>
    public bool IsExecutingSpecialSkill { get; set; }

    /// <summary>True once for each command that the player at this machine gave himself.</summary>
    public abstract bool TakeMyTriggerCommand(string id);

    /// <summary>The screen still shows him on his feet, whatever has become of him.</summary>
    protected abstract bool IsSeenStanding(BattleCharacter character);

    // ---- the two steps of a command. What a command couldn't do doesn't stop the battle.

    protected static async Routine Executed(ICommand command) => await Wait.Until(() => command.IsExecuteDone);

    /// <summary>Changes the battle. False when the command had no effect.</summary>
    protected async Routine<bool> ExecuteCommand(ICommand command)
    {
        if (!command.IsExecuteDone)
        {
            command.Execute(null);
            if (!command.IsExecuteDone)
                await Executed(command);
        }
        return Succeeded(command);
    }

    /// <summary>Sends what follows from it.</summary>
    protected async Routine<bool> CompleteCommand(ICommand command)
    {
        command.Complete(null);
        if (!command.IsDone)
            await Wait.Until(() => command.IsDone);
        return Succeeded(command);
    }

    protected async Routine<bool> ExecuteAndCompleteCommand(ICommand command)
    {
        await ExecuteCommand(command);
        return await CompleteCommand(command);
    }

    bool Succeeded(ICommand command)
    {
        if (command.CommandError is not { } error)
            return true;
        CommandErrorHandler(error);
        return false;
    }

    protected void CommandErrorHandler(ICommandError error) => Log.Error(LogUtils.BattleMain("Command Error : " + error.Error));

    // ---- what is shown. A command works out its result once, so these show what really happens, before it does.

    /// <summary>None when who strikes isn't in the battle.</summary>
    public virtual ChainSkillInfo? CreateChainSkillInfo(ChainSkillCommand command)
    {
        var data = command.ExtendCommandData;
        if (BattleWork.GetBattleCharacter(data.ExecuteCharacterId) is not { } character)
            return null;
        var result = command.GetChainSkillResult();
        return new()
        {
            UserId = character.BattleUser.Id,
            ExecuteBattheCharaId = character.Id,
            SkillData = result?.ExecuteSkillData,
            SkillUniqueId = UniqueId(result, data.Gear, SkillType.CHAIN),
            CommandResult = result is null
                ? null
                : new ChainSkillCommandResult
                {
                    IsSkillFlash = result.SkillFlash,
                    SkillResults = result.SkillResultList,
                    IsQuick = result.Quick,
                    IsConfusion = result.ConfusionAttack,
                    ChainSkillGear = result.Gear,
                    isMyTrigger = TakeMyTriggerCommand(data.Id),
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
        return new()
        {
            UserId = character.BattleUser.Id,
            ExecuteBattheCharaId = character.Id,
            SkillData = result?.ExecuteSkillData,
            SkillUniqueId = UniqueId(
                result,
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
                    isMyTrigger = TakeMyTriggerCommand(data.Id),
                    ChargeSkillIndex = data.ExecuteSkillIndex,
                    PassiveSkillId = data.PassiveSkillId,
                },
        };
    }

    static string UniqueId(IBattleSkillResult? result, int index, SkillType type) =>
        result?.ExecuteSkillData is { } skill ? SkillResultUtility.GetSkillUniqueId(skill.SkillId, index, type) : "";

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
            // In the labyrinth all four are his, and none stands apart.
            return new()
            {
                SkillResults = result.SkillResultList,
                IsContainsMyCharacter = waiting.Contains(mine),
                crossWaitCharaIds = [.. waiting.Where(id => id != mine || BattleWork is BattleLabyrinthWork)],
            };
        }
    }

    public ChargeConnectInfo CreateChargeConnectInfo(ChargeConnectCommand command)
    {
        var result = command.GetChargeConnectResult();
        return new()
        {
            UserId = BattleWork.MyUserId,
            SkillData = result?.ExecuteSkillData,
            CommandResult = result is null ? null : new ChargeConnectCommandResult { SkillResults = result.SkillResultList },
        };
    }

    /// <summary>Whom this blow has felled; none when nobody falls by it, or when all of them have been seen falling.</summary>
    public LastAttackSkillInfo? CreateLastAttackSkillInfo(string battleCharaId, ISkillResult[]? results)
    {
        string[] fallen =
        [
            .. (results ?? [])
                .Where(static result => result.TargetType == BattleTargetType.BATTLE_CHARACTR)
                .Select(result => BattleWork.GetBattleCharacter(result.TargetId))
                .Where(target => target?.IsDead() == true && IsSeenStanding(target))
                .Select(static target => target!.Id),
        ];
        return fallen.Length == 0
            ? null
            : new()
            {
                ExecuteBattleCharaId = battleCharaId,
                TargetBattleCharaId = fallen,
                IsQuestClearAttack = BattleWork.IsLastWave() && BattleWork.CurrentEnemyParty.IsDead(),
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
}
