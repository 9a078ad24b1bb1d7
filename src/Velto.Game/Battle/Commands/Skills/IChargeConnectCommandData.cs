/*
 * Gives read access to a connected charge skill order; the attribute is a number.
 */
namespace Velto;

/// <inheritdoc cref="ChargeConnectCommandData"/>
public interface IChargeConnectCommandData : ICommandData
{
    int ChargeConnectAttribute { get; }
    bool IsSpecialChargeConnect { get; }
    int RandomSeed { get; }
    string ReservedChargeConnectId { get; }
}
