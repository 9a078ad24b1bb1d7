namespace Velto;

/// <summary>Where a character speaks; each place has lines of its own.</summary>
public enum VoiceSituation
{
    BATTLE_PLAYER,
    BATTLE_ENEMY,
    DECK,
    GACHA,
    LIMIT_BREAK,
    BOOK,
    OTHER,
}
