namespace Velto;

/// <summary>What lists of weapons and characters can be sorted by.</summary>
public enum Sortkey
{
    LEVEL,
    RARITY,
    TOTAL_POWER,
    CREATE,
    ATTACK,
    DEFENSE,
    HP,
    MAGIC_ATTACK,
    MAGIC_DEFENSE,
    LIMIT_BREAK,
    AUTO_SKILL,
    EVOLVE_PT,
    SPECIAL_SKILL,
}
