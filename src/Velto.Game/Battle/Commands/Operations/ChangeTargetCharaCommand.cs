/*
 * Points one character at an opponent. The factory takes both characters but stores just their
 * ids, and the execute step looks them up again in the battle of whoever runs the command. If
 * either is not found, the target stays as it was and the command still reports success.
 */
namespace Velto;

/// <summary>A character turns to another opponent.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ChangeTargetCharaCommandData : IChangeTargetCharaCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.CHANGE_TARGET_CHARA;

    public string ExecuteBattleCharacterId { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }
    public string TargetBattleCharacterId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ChangeTargetCharaCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteBattleCharacterId={ExecuteBattleCharacterId}, TargetBattleCharacterId={TargetBattleCharacterId}]";
}

/// <inheritdoc cref="ChangeTargetCharaCommandData"/>
public interface IChangeTargetCharaCommandData : ICommandData
{
    string ExecuteBattleCharacterId { get; }
    string TargetBattleCharacterId { get; }
}

public sealed class ChangeTargetCharaCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IChangeTargetCharaCommandData, ChangeTargetCharaCommand>(battleWork)
{
    public ChangeTargetCharaCommandData CreateCommandData(BattleCharacter executeBattleCharacter, BattleCharacter target) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteBattleCharacterId = executeBattleCharacter.Id,
            TargetBattleCharacterId = target.Id,
        };
}

/// <inheritdoc cref="ChangeTargetCharaCommandData"/>
public sealed class ChangeTargetCharaCommand : BaseCommand<IChangeTargetCharaCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        // The target is looked up in the party opposite the character's own, so the id of a
        // comrade is not found and changes nothing. This works for both sides, as the character
        // may belong to either party.
        if (
            BattleWork.GetBattleCharacter(ExtendCommandData.ExecuteBattleCharacterId) is { } character
            && character.BattleUser.BattleParty.GetOtherBattleParty().GetBattleCharacter(ExtendCommandData.TargetBattleCharacterId)
                is { } target
        )
            character.SetTargettingBattleCharacter(target);
        // The former target is not compared, unlike in a change of the front character. Of two
        // records for the same character, the one that runs later decides.
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
