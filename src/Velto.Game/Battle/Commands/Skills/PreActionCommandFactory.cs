/*
 * Builds the data of a wind-up order, adding a command id and the own user as sender.
 */
namespace Velto;

public sealed class PreActionCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IPreActionCommandData, PreActionCommand>(battleWork)
{
    /// <summary>
    /// No seed is needed, as the command only sets a state.
    /// </summary>
    public PreActionCommandData CreateCommandData(string battleCharacterId, BattleActionState state) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = battleCharacterId,
            ExecuteActionState = (int)state,
        };
}
