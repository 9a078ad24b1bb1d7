namespace Velto;

/// <summary>Where a link in a news page leads.</summary>
public enum LinkContentType
{
    NONE,
    QUEST,
    EVENT_SCHEDULE,
    GACHA,
    EXCHANGE,
    TROPHY,
    PRESENT,
    ENHANCE,
    SHOP,
    BROWSER,
    CHAT,
    FRIEND,
    BOOK,
    HELP,
    OPTION,
}
