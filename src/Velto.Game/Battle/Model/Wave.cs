namespace Velto;

/// <summary>The enemies that stand against the players at one time.</summary>
public class Wave
{
    public string? BgmId { get; set; }
    public BattleParty EnemyParty { get; private set; } = null!;
    public EnemyGrade EnemyGrade { get; set; }

    public void SetEnemyParty(BattleData battleData, BattleParty enemyParty)
    {
        EnemyParty = enemyParty;
        enemyParty.OnDeadCharacter += battleData.SetDeadCharacter;
        enemyParty.OnCanNotActCharacter += battleData.SetParalysisCharacter;
    }
}
