/*
 * Carries out a charge skill of a character in the player party, either an ordinary one or one set
 * off by a passive skill. The factory fills the data, and PassiveSkillId alone decides which of
 * the two it is. GetResult works out the outcome, the Result of the base class keeps it, and
 * ExecuteCommand applies it. The dead noted there are reported by the base class's
 * CompleteCommand, which runs afterwards.
 */
namespace Velto;

/// <summary>A charge skill of a player's character.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ChargeSkillCommandData : IChargeSkillCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.CHARGE_SKILL;

    public string ExecuteCharacterId { get; set; }
    public int ExecuteSkillIndex { get; set; }
    public string Id { get; set; }
    public bool IsPlayerAi { get; set; }
    /// <summary>
    /// Null means an ordinary charge skill; any other value makes the command take the passive way.
    /// </summary>
    public string? PassiveSkillId { get; set; }
    public int RandomSeed { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ChargeSkillCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, ExecuteSkillIndex={ExecuteSkillIndex}, RandomSeed={RandomSeed}, IsPlayerAi={IsPlayerAi}, PassiveSkillId={PassiveSkillId}]";
}

/// <inheritdoc cref="ChargeSkillCommandData"/>
public interface IChargeSkillCommandData : ICommandData
{
    string ExecuteCharacterId { get; }
    int ExecuteSkillIndex { get; }
    bool IsPlayerAi { get; }
    string? PassiveSkillId { get; }
    int RandomSeed { get; }
}

public sealed class ChargeSkillCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IChargeSkillCommandData, ChargeSkillCommand>(battleWork)
{
    public ChargeSkillCommandData CreateCommandData(
        string executeCharacterId,
        int executeSkillIndex,
        bool isPlayerAi,
        string passiveSkillId
    ) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = executeCharacterId,
            ExecuteSkillIndex = executeSkillIndex,
            IsPlayerAi = isPlayerAi,
            PassiveSkillId = passiveSkillId,
            RandomSeed = CreateRandomSeed(),
        };
}

/// <inheritdoc cref="ChargeSkillCommandData"/>
public sealed class ChargeSkillCommand : SkillCommand<IChargeSkillCommandData>
{
    /// <summary>
    /// Asked twice, in GetResult and in ExecuteCommand, so that reckoning and use of the skill
    /// follow the same choice.
    /// </summary>
    bool IsPassive => ExtendCommandData.PassiveSkillId is not null;

    /// <summary>
    /// Goes through the kept Result, so asking for it before ExecuteCommand doesn't lead to a
    /// second, different outcome.
    /// </summary>
    public IBattleSkillResult? GetChargeSkillResult() => Result;

    protected override string ExecuteCharacterId => ExtendCommandData.ExecuteCharacterId;

    /// <summary>
    /// Call it through Result, since nothing is kept here. Only the player party is searched: an id
    /// that isn't in it gives null, and then nothing is applied.
    /// </summary>
    protected override IBattleSkillResult? GetResult() =>
        BattleWork.PlayerParty.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is not { } character ? null
        : IsPassive ? BattleWork.ExecuteCharacterPassiveChargeSkill(character, ExtendCommandData)
        : BattleWork.ExecuteChargeSkill(character, ExtendCommandData);

    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (GetChargeSkillResult() is { } result)
        {
            // Only an ordinary skill is used up here, before its result is applied. If the index
            // finds no skill, UseSkill is left out but the result still counts.
            if (!IsPassive)
                result.ExecuteBattleCharacter.ChargeSkill.GetSafeValue(ExtendCommandData.ExecuteSkillIndex)?.UseSkill();
            // Kept in the field of the base class, whose CompleteCommand reports these characters.
            _deadCharacters = BattleWork.ApplySkillResult(result);
        }
        // Reached without a result as well, so a missing character ends the command without an
        // error.
        onComplete(null);
    }
}
