using static Velto.GameState;

namespace Velto;

/// <summary>What the friend list is sorted by.</summary>
public enum FriendSortKey { LOGIN_TIME, PLAYER_RANK, LEADER_LEVEL, CREATE }
