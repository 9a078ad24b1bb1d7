namespace Velto;

/// <summary>One user's panels over the heads in the labyrinth, with the marks of who aims at whom.</summary>
public class InGameLabyrinthFieldUserStatus : InGameFieldUserStatus
{
    public override void Identify(string identifier) => Object.GetOrAdd<BattleLabyrinthUserStatusView>().Identifier = identifier;

    /// <summary>A boss in company keeps the panel over his head.</summary>
    protected override bool IsLeftToBossPanel(EnemyGrade grade) =>
        base.IsLeftToBossPanel(grade) && InGameView.World.EnemyParty.GetUserCount() < 2;

    public override void OnChangeTargetedCount(string charaId, int count)
    {
        if (_isMyUser)
            (GetStatus(charaId) as LabyrinthFieldMyCharaStatus)?.OnChangeTargetedCount(count);
    }

    public override void OnChangeIsTargetedEnemy(string charaId, bool isTargetedEnemy)
    {
        if (!_isMyUser)
            (GetStatus(charaId) as LabyrinthFieldEnemyCharaStatus)?.OnChangeIsTargetedEnemy(isTargetedEnemy);
    }
}
