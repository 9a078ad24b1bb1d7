namespace Velto;

/// <summary>Hands the log's entries to its panel, and tells the battle when each has been taken in or out.</summary>
public class BattleLogView : BattleLogViewBase
{
    InGameBattleLog _battleLog => Object.Get<InGameBattleLog>()!;

    protected override void BattleLogListOnAdd(BattleLogData item) => _battleLog.BattleLogListOnAdd(item, ExecuteBattleLogDataAdded);

    protected override void BattleLogListOnRemove(BattleLogData item) =>
        _battleLog.BattleLogListOnRemove(item, ExecuteBattleLogDataRemoved);

    protected override void IsEnabledChanged(bool value)
    {
        if (!value)
            _battleLog.Disable();
    }
}
