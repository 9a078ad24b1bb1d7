namespace Velto;

/// <summary>How far a battle has come.</summary>
public enum BattleStatus
{
    NONE,
    READY,
    PLAYING,
    WIN,
    LOSE,
    RETIRE,
}
