namespace Velto;

/// <summary>Memories of the account: whoever loads another one begins without them. What belongs to the player's machine is a <see cref="VeltoMachineStorageKey"/>.</summary>
public enum VeltoUserDataStorageKey
{
    BATTLE_SCORE,
    UNREAD_DIC,
    FIRST_CLEAR_QUEST,
    USER_ID,
    SEARCH_USER_ID,
    HOME,
    BATTLE_END,
    EVENT_TOP,
    MAP,
    QUEST,
    GACHA,
    CHALLENGE_MISSION,
    EXCHANGE,
}
