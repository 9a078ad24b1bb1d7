namespace Velto;

/// <summary>Where a banner of the home screen leads.</summary>
public enum BannerType
{
    NONE,
    NOTICE,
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
    HAPPY_BOX,
    STEP_GACHA_SET_GROUP,
}
