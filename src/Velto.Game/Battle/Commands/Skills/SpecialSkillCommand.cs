/*
 * Lets all characters in cross wait strike with their special skills under one command.
 * ExecuteCommand first checks that someone waits and that the sign comes from one who may give it,
 * then marks the special skill as executing and applies one result per waiting character. Results
 * are kept by character id, so they can be asked for beforehand without changing what happens. The
 * dead of all strikes are gathered in one list for the base class's CompleteCommand.
 */
namespace Velto;

/// <summary>The special skills of all who wait for each other.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class SpecialSkillCommandData : ISpecialSkillCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.SPECIAL_SKILL;

    public string ExecuteCharacterId { get; set; }
    public string Id { get; set; }
    /// <summary>
    /// One seed for the whole group: every waiting character's result is worked out with it.
    /// </summary>
    public int RandomSeed { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[SpecialSkillCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, RandomSeed={RandomSeed}]";
}

/// <inheritdoc cref="SpecialSkillCommandData"/>
public interface ISpecialSkillCommandData : ICommandData
{
    string ExecuteCharacterId { get; }
    int RandomSeed { get; }
}

/// <summary>What the player asks of a full SP gauge, or of one that is to be filled.</summary>
public enum SpecialSkillState
{
    CROSS_WAIT,
    EXECUTE,
    CANCEL,
    SP_REGENERATION_START,
    SP_REGENERATION_END,
}

public sealed class SpecialSkillCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<ISpecialSkillCommandData, SpecialSkillCommand>(battleWork)
{
    public SpecialSkillCommandData CreateCommandData(string executeBattleCharaId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = executeBattleCharaId,
            RandomSeed = CreateRandomSeed(),
        };
}

/// <inheritdoc cref="SpecialSkillCommandData"/>
public sealed class SpecialSkillCommand : SkillCommand<ISpecialSkillCommandData>
{
    /// <summary>
    /// Keyed by character id, as one command yields a result for each who strikes. The single
    /// result kept in the base class isn't enough for that.
    /// </summary>
    readonly Dictionary<string, IBattleSkillResult> _commandResults = [];

    protected override string ExecuteCharacterId => ExtendCommandData.ExecuteCharacterId;

    /// <summary>
    /// Takes the result of the named character from the same store that the loop in ExecuteCommand
    /// uses, so both give the same object.
    /// </summary>
    protected override IBattleSkillResult? GetResult() => GetSpecialSkillResult(BattleWork.GetBattleCharacter(ExecuteCharacterId));

    /// <summary>Worked out once for each who strikes.</summary>
    public IBattleSkillResult? GetSpecialSkillResult(BattleCharacter? executeBattleCharacter)
    {
        // Lets callers pass on a failed lookup without checking it.
        if (executeBattleCharacter is null)
            return null;
        if (_commandResults.TryGetValue(executeBattleCharacter.Id, out var result))
            return result;
        // The number of waiting characters at the first call goes into the result. If it is worked
        // out with 2 waiting and a third joins later, the kept result is still the one for 2.
        result = BattleWork.ExecuteSpecialSkill(
            executeBattleCharacter,
            BattleWork.PlayerParty.CrossWaitCount,
            ExtendCommandData.RandomSeed
        );
        // A null isn't kept, so a character without a result is tried again on the next call.
        if (result is not null)
            _commandResults[executeBattleCharacter.Id] = result;
        return result;
    }

    /// <summary>Only who began to wait gives the sign; the host does it for those who have left.</summary>
    public bool CanExecuteSpecialSkill(BattleCharacter? executeCharacter) =>
        executeCharacter is not null
        && BattleWork.PlayerParty.CrossWaitParentBattleCharacter is { } parent
        && (executeCharacter.Id == parent.Id || executeCharacter.BattleUser.Id == BattleWork.HostUserId && parent.BattleUser.IsNpc);

    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        var players = BattleWork.PlayerParty;
        var waiting = players.CrossWaitCharacters;
        // Covers a missing list as well as an empty one.
        if (waiting is not { Count: > 0 })
        {
            // The return after it matters: without it the command would go on and call onComplete
            // a second time.
            onComplete(new CommandError { Error = $"crossWaitUser is null.{ExtendCommandData}" });
            return;
        }
        // Playing solo, anyone's sign will do. Otherwise an id that isn't found gives null and is
        // refused, as is a character that is neither the one who began the wait nor the host's
        // standing in for an NPC.
        if (!BattleWork.IsSoloMode && !CanExecuteSpecialSkill(BattleWork.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId)))
        {
            onComplete(
                new CommandError
                {
                    Error =
                        $"[CommandHandler] OnSpecialSkill end : CrossWaitBattleUserId = {players.CrossWaitParentBattleUserId} ExecuteCharaId = {ExtendCommandData.ExecuteCharacterId}",
                }
            );
            return;
        }
        // Comes after both checks, so a refused command doesn't mark the special skill as
        // executing.
        players.SetSpecialSkillExecuting();
        // Starts out empty and not null, because each strike in the loop adds its dead to it.
        _deadCharacters = [];
        // Who can't strike any more doesn't keep the others from it.
        foreach (var character in waiting)
            if (GetSpecialSkillResult(character) is { } result)
                _deadCharacters.AddRange(BattleWork.ApplySkillResult(result.UnitDamageSkillResult()) ?? []);
        // No error is reported even if none of the waiting characters had a result.
        onComplete(null);
    }
}
