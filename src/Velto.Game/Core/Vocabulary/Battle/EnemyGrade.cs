namespace Velto;

/// <summary>How special an enemy is.</summary>
public enum EnemyGrade
{
    NORMAL,
    BOSS,
    RARE,
    DANGER,
    EXBOSS,
}
