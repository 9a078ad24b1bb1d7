/*
 * Holds which enemy is to recover from its break. ExpireBreakCommandFactory fills it in and
 * ExpireBreakCommand reads it through IExpireBreakCommandData.
 */
#nullable disable
namespace Velto;

/// <summary>An enemy recovers from its break.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ExpireBreakCommandData : IExpireBreakCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.EXPIRE_BREAK;

    /// <summary>
    /// The id of the enemy that recovers, looked up in the current enemy party.
    /// </summary>
    public string ExecuteCharacterId { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ExpireBreakCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}]";
}
