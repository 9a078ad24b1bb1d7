/*
 * Puts a fighter into the state that comes before its action. The factory stores the wanted
 * BattleActionState as a number, and the command casts it back and sets it if the fighter is able
 * to act at that moment. A refused change is no error: the fighter just keeps its state.
 */
namespace Velto;

/// <summary>A fighter winds up.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class PreActionCommandData : IPreActionCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.PRE_ACTION;

    /// <summary>
    /// The number of a BattleActionState, cast both ways in the factory and the command.
    /// </summary>
    public int ExecuteActionState { get; set; }
    public string ExecuteCharacterId { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[PreActionCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, ExecuteActionState={ExecuteActionState}]";
}

/// <inheritdoc cref="PreActionCommandData"/>
public interface IPreActionCommandData : ICommandData
{
    int ExecuteActionState { get; }
    string ExecuteCharacterId { get; }
}

public sealed class PreActionCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IPreActionCommandData, PreActionCommand>(battleWork)
{
    public PreActionCommandData CreateCommandData(string battleCharacterId, BattleActionState state) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = battleCharacterId,
            ExecuteActionState = (int)state,
        };
}

/// <inheritdoc cref="PreActionCommandData"/>
public sealed class PreActionCommand : BaseCommand<IPreActionCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        var state = (BattleActionState)ExtendCommandData.ExecuteActionState;
        // Checked when the command runs, not when it is built, as the fighter may have died or
        // been sealed since. Each seal bars only its own state: with IsChargeSkillSeal set,
        // CHARGE_SKILL is refused, but SPECIAL_SKILL still passes unless IsSpecialSeal is set too.
        if (
            BattleWork.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is { } character
            && character.IsAlive()
            && !character.IsCanNotAct()
            && !(state == BattleActionState.SPECIAL_SKILL && character.IsSpecialSeal)
            && !(state == BattleActionState.CHARGE_SKILL && character.IsChargeSkillSeal)
        )
            character.ChangeBattleActionState(state);
        // Called whether or not the state was changed.
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
