#nullable disable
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
