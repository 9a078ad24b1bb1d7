namespace Velto;

/// <summary>Points that a condition can ask for.</summary>
public enum ConditionPointType
{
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
}
