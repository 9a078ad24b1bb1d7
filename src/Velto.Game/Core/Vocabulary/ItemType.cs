namespace Velto;

/// <summary>What an item is for.</summary>
public enum ItemType
{
    OTHER = 0,
    ENHANCE = 10,
    EVOLVE = 20,
    LIMITBREAK = 30,
    EXCHANGE = 40,
    KEY = 50,
    STAMINA = 60,
    STONE = 70,
    SPECIAL_GACHA_TICKET = 80,
    SKILLUP = 90,
    FRAGMENT = 100,
    EVENT_GACHA_EXCHANGE = 110,
}
