namespace Velto;

/// <summary>A beaten player goes on.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ContinueCommandData : IContinueCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.CHECK_CONTINUE_TOKEN;

    public string ContinueToken { get; set; }
    public string ExecuteUserId { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ContinueCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteUserId={ExecuteUserId}, ContinueToken={ContinueToken}]";
}

/// <inheritdoc cref="ContinueCommandData"/>
public interface IContinueCommandData : ICommandData
{
    string ContinueToken { get; }
    string ExecuteUserId { get; }
}

public sealed class ContinueCommandFactory(IBattleWork battleWork) : BaseCommandFactory<IContinueCommandData, ContinueCommand>(battleWork)
{
    public ContinueCommandData CreateCommandData(string executeBattleUserId, string continueToken) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteUserId = executeBattleUserId,
            ContinueToken = continueToken,
        };
}

/// <inheritdoc cref="ContinueCommandData"/>
public sealed class ContinueCommand : BaseCommand<IContinueCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        var players = BattleWork.PlayerParty;
        foreach (var user in players.BattleUsers)
            if (user.IsHelper || user.Id == ExtendCommandData.ExecuteUserId)
                user.ExecuteContinue();
        if (BattleWork.IsHost && !BattleWork.IsOver())
            BattleWork.UpdateSnapshot(
                BattleWork.BattleId,
                players,
                BattleWork.GetBattleSnapshotDto(false),
                () => BattleWork.SetBattleEnd(BattleEndState.OTHER, 0),
                false
            );
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
