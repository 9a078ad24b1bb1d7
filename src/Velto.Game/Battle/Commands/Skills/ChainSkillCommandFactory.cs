/*
 * Builds the data of a chain skill order: the caller gives the fighter and the circumstances,
 * while id, sender and random seed are filled in here.
 */
namespace Velto;

public sealed class ChainSkillCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IChainSkillCommandData, ChainSkillCommand>(battleWork)
{
    /// <summary>
    /// Id and seed are asked for on each call, so build the data once per order.
    /// </summary>
    public ChainSkillCommandData CreateCommandData(
        string executeBattleCharaId,
        int gear,
        bool isQuick,
        bool isPlayerAi,
        int executerCurrentKp
    ) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = executeBattleCharaId,
            Gear = gear,
            IsQuick = isQuick,
            IsPlayerAi = isPlayerAi,
            ExecuterCurrentKp = executerCurrentKp,
            RandomSeed = CreateRandomSeed(),
        };
}
