/*
 * Builds the data of a connected charge skill from the caller's three values, adding a command id,
 * the own user as sender and a random seed.
 */
namespace Velto;

public sealed class ChargeConnectCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IChargeConnectCommandData, ChargeConnectCommand>(battleWork)
{
    /// <summary>
    /// Takes the attribute as a number and doesn't check it.
    /// </summary>
    public ChargeConnectCommandData CreateCommandData(
        string reservedChargeConnectId,
        int chargeConnectAttribute,
        bool isSpecialChargeConnect
    ) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ReservedChargeConnectId = reservedChargeConnectId,
            ChargeConnectAttribute = chargeConnectAttribute,
            IsSpecialChargeConnect = isSpecialChargeConnect,
            RandomSeed = CreateRandomSeed(),
        };
}
