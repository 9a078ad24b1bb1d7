/*
 * Swaps the front character of one user in the player party. The record names the user, the
 * character to bring forward and the one who was in front when the change was decided. The execute
 * step compares the latter with the present state before it swaps, then applies the result and
 * runs the follow-up work. The complete step has nothing to add.
 */
namespace Velto;

/// <summary>Another character comes to the front.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ChangeCharaCommandData : IChangeCharaCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.CHANGE_CHARA;

    public string BeforeBattleCharacterId { get; set; }
    public string Id { get; set; }
    public bool IsAuto { get; set; }
    public string SenderUserId { get; set; }
    public string TargetBattleCharacterId { get; set; }
    public string TargetBattleUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ChangeCharaCommandData: Id={Id}, SenderUserId={SenderUserId}, TargetBattleUserId={TargetBattleUserId}, TargetBattleCharacterId={TargetBattleCharacterId}, BeforeBattleCharacterId={BeforeBattleCharacterId}, IsAuto={IsAuto}]";
}

/// <inheritdoc cref="ChangeCharaCommandData"/>
public interface IChangeCharaCommandData : ICommandData
{
    string BeforeBattleCharacterId { get; }
    bool IsAuto { get; }
    string TargetBattleCharacterId { get; }
    string TargetBattleUserId { get; }
}

public sealed class ChangeCharaCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IChangeCharaCommandData, ChangeCharaCommand>(battleWork)
{
    /// <summary>
    /// The new character comes before the old one, and the user last. All three are strings, so a
    /// mix-up compiles and the command then finds no match.
    /// </summary>
    public ChangeCharaCommandData CreateCommandData(
        string targetBattleCharaId,
        string beforeBattleCharaId,
        string targetBattleUserId,
        bool isAuto
    ) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            TargetBattleUserId = targetBattleUserId,
            TargetBattleCharacterId = targetBattleCharaId,
            BeforeBattleCharacterId = beforeBattleCharaId,
            IsAuto = isAuto,
        };
}

/// <inheritdoc cref="ChangeCharaCommandData"/>
public sealed class ChangeCharaCommand : BaseCommand<IChangeCharaCommandData>
{
    /// <summary>
    /// With A in front and the records A to B and A to C, the first brings B forward. The second
    /// expects A, finds B and changes nothing. An unknown user or character, or a swap that yields
    /// null, ends the same way.
    /// </summary>
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        // Of two changes that crossed each other only the first counts, for all members alike.
        if (
            BattleWork.PlayerParty.GetBattleUser(ExtendCommandData.TargetBattleUserId) is { } user
            && user.ActiveBattleCharacter.Id == ExtendCommandData.BeforeBattleCharacterId
            && user.GetCharacter(ExtendCommandData.TargetBattleCharacterId) is { } target
            && BattleWork.ExecuteSwapActiveCharacter(user, target) is { } change
        )
        {
            BattleWork.ApplySwapCharacterResult(change, ExtendCommandData.IsAuto);
            // The old character is sure to be found: his id was that of the active character
            // before the swap.
            BattleWork.ChangeCharaAfterTask(user, user.GetCharacter(ExtendCommandData.BeforeBattleCharacterId)!);
        }
        // A change that was skipped is reported as done as well, without an error.
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
