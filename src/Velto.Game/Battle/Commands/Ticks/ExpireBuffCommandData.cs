/*
 * Carries the character and the ids of the buffs to remove from him.
 */
#nullable disable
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

    /// <summary>
    /// The type comes from the constant, so it is the same for each instance and is not part of the
    /// settable members.
    /// </summary>
    public CommandType GetCommandType() => COMMAND_TYPE;

    /// <summary>
    /// Tolerates a null array, which prints as an empty list.
    /// </summary>
    public override string ToString() =>
        $"[ExpireBuffCommandData: Id={Id}, SenderUserId={SenderUserId}, BattleCharacterId={BattleCharacterId}, BuffIds=[{string.Join(',', (BuffIds ?? []).Where(id => !string.IsNullOrEmpty(id)))}]]";
}
