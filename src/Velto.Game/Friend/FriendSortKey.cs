namespace Velto;

public enum FriendSortKey
{
    LOGIN_TIME,
    PLAYER_RANK,
    LEADER_LEVEL,
    CREATE,
}
