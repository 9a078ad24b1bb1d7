namespace Velto;

/// <summary>Size class of an enemy.</summary>
public enum EnemySize
{
    SMALL,
    MIDDLE,
    LARGE,
    EXLARGE,
}
