namespace Velto;

/// <summary>Temper of the automatic play in the labyrinth.</summary>
public enum BattleAiType
{
    NONE = -1,
    SPEED,
    ATTACK,
    DEFENSE,
}
