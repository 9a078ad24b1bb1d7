namespace Velto;

/// <summary>Somebody turns to another opponent.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ChangeTargetCommandData : IChangeTargetCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.CHANGE_TARGET;

    public string ExecuteBattleUserId { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }
    public string TargetBattleUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ChangeTargetCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteBattleUserId={ExecuteBattleUserId}, TargetBattleUserId={TargetBattleUserId}]";
}

/// <inheritdoc cref="ChangeTargetCommandData"/>
public interface IChangeTargetCommandData : ICommandData
{
    string ExecuteBattleUserId { get; }
    string TargetBattleUserId { get; }
}

public sealed class ChangeTargetCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IChangeTargetCommandData, ChangeTargetCommand>(battleWork)
{
    public ChangeTargetCommandData CreateCommandData(BattleUser executeBattleUser, BattleUser target) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteBattleUserId = executeBattleUser.Id,
            TargetBattleUserId = target.Id,
        };
}

/// <inheritdoc cref="ChangeTargetCommandData"/>
public sealed class ChangeTargetCommand : BaseCommand<IChangeTargetCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (
            BattleWork.GetBattleUser(ExtendCommandData.ExecuteBattleUserId) is { } user
            && user.BattleParty.GetOtherBattleParty().GetBattleUser(ExtendCommandData.TargetBattleUserId) is { } target
        )
            user.SetTargettingBattleUser(target);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
