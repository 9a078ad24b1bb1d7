/*
 * Holds a change of target as it is sent, with ids in place of the characters themselves.
 */
#nullable disable
namespace Velto;

/// <summary>A character turns to another opponent.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ChangeTargetCharaCommandData : IChangeTargetCharaCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.CHANGE_TARGET_CHARA;

    /// <summary>
    /// The character who turns, not the one he turns to. His party decides where the target is
    /// looked up.
    /// </summary>
    public string ExecuteBattleCharacterId { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }
    public string TargetBattleCharacterId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ChangeTargetCharaCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteBattleCharacterId={ExecuteBattleCharacterId}, TargetBattleCharacterId={TargetBattleCharacterId}]";
}
