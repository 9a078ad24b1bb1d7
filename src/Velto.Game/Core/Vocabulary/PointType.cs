namespace Velto;

/// <summary>Points that a player holds.</summary>
public enum PointType
{
    NONE,
    STAMINA,
    EXP,
    RANK,
    GOLD,
    GACHA_TICKET,
    FRIEND_LIMIT,
    PENDING_LIMIT,
    UNAPPROVED_LIMIT,
    LOGIN,
    LOGIN_CONTINUOUS,
    WEAPON_BOX_LIMIT,
    STONE,
    SPECIAL_TICKET,
    EVENT,
    STEP,
}
