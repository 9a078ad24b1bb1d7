/*
 * Holds the values of one connected charge skill: which skill, with which attribute, and whether
 * it is the special kind. ChargeConnectCommandFactory fills it in and ChargeConnectCommand reads
 * it through IChargeConnectCommandData.
 */
#nullable disable
namespace Velto;

/// <summary>Charge skills of the labyrinth act as one.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ChargeConnectCommandData : IChargeConnectCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.CHARGE_CONNECT;

    /// <summary>
    /// An Attribute value as a number; the command casts it back.
    /// </summary>
    public int ChargeConnectAttribute { get; set; }
    public string Id { get; set; }
    public bool IsSpecialChargeConnect { get; set; }
    public int RandomSeed { get; set; }
    public string ReservedChargeConnectId { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ChargeConnectCommandData: Id={Id}, SenderUserId={SenderUserId}, ChargeConnectSkillId={ReservedChargeConnectId}, RandomSeed={RandomSeed}]";
}
