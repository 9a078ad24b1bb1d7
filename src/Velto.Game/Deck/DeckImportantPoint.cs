namespace Velto;

/// <summary>What a recommended deck should be good at.</summary>
public enum DeckImportantPoint
{
    ASC,
    RARITY,
    LV,
    TOTAL_RATING,
    ATTACK_RATING,
    DEFENSE_RATING,
    MAGIC_ATTACK_RATING,
    MAGIC_DEFENSE_RATING,
    HP,
    SPEED,
}
