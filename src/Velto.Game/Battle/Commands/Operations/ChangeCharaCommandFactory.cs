/*
 * Makes the record of a character change, sent by the local user.
 */
namespace Velto;

public sealed class ChangeCharaCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IChangeCharaCommandData, ChangeCharaCommand>(battleWork)
{
    /// <summary>
    /// The user whose character changes is given apart from the sender, so the two may differ.
    /// </summary>
    public ChangeCharaCommandData CreateCommandData(
        string targetBattleCharaId,
        string beforeBattleCharaId,
        string targetBattleUserId,
        bool isAuto
    ) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            TargetBattleUserId = targetBattleUserId,
            TargetBattleCharacterId = targetBattleCharaId,
            BeforeBattleCharacterId = beforeBattleCharaId,
            IsAuto = isAuto,
        };
}
