/*
 * Takes expired buffs off one battle character by way of a command. The factory packs the
 * character id and the buff ids into a data record; the command reads that record through its
 * interface, looks the character up and deletes the buffs one by one. The whole change happens in
 * the execute step.
 */
namespace Velto;

/// <summary>Buffs have run out.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ExpireBuffCommandData : IExpireBuffCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.EXPIRE_BUFF;

    public string BattleCharacterId { get; set; }
    public string[] BuffIds { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    /// <summary>
    /// Null and empty ids are left out, so "a", "", "b" prints as a,b and a null array prints as an
    /// empty list.
    /// </summary>
    public override string ToString() =>
        $"[ExpireBuffCommandData: Id={Id}, SenderUserId={SenderUserId}, BattleCharacterId={BattleCharacterId}, BuffIds=[{string.Join(',', (BuffIds ?? []).Where(id => !string.IsNullOrEmpty(id)))}]]";
}

/// <inheritdoc cref="ExpireBuffCommandData"/>
public interface IExpireBuffCommandData : ICommandData
{
    string BattleCharacterId { get; }
    string[] BuffIds { get; }
}

public sealed class ExpireBuffCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IExpireBuffCommandData, ExpireBuffCommand>(battleWork)
{
    public ExpireBuffCommandData CreateCommandData(string battleCharacterId, string[] buffIds) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            BattleCharacterId = battleCharacterId,
            BuffIds = buffIds,
        };
}

/// <inheritdoc cref="ExpireBuffCommandData"/>
public sealed class ExpireBuffCommand : BaseCommand<IExpireBuffCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        // An unknown character or a null list changes nothing, and the command still ends without
        // an error.
        if (BattleWork.GetBattleCharacter(ExtendCommandData.BattleCharacterId) is { } character)
            foreach (var id in ExtendCommandData.BuffIds ?? [])
                character.Buff.DeleteActiveBuff(id);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
