namespace Velto;

/// <summary>Mode of a battle.</summary>
public enum BattleType
{
    NOMAL,
    HUNT,
    LABYRINTH,
}
