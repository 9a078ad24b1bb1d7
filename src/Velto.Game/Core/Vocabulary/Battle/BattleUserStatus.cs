namespace Velto;

/// <summary>Tie of a player to a shared battle.</summary>
public enum BattleUserStatus
{
    NONE,
    READY,
    CONNECT,
    DISCONNECT,
    RETIRE,
}
