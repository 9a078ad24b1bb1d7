namespace Velto;

/// <summary>When the loading screen shows a tip.</summary>
public enum TipsCategory
{
    NONE,
    AFTER_BATTLE,
    HOME,
    OTHER,
    BEFORE_BATTLE,
    BEFORE_GACHA,
    BEFORE_WEAPON_LIMIT_BREAK,
    BEFORE_CHARACTER_LIMIT_BREAK,
    BEFORE_WEAPON_EVOLUTION,
    BEFORE_WEAPON_REBERATION,
    HUNT,
    LABYRINTH,
}
