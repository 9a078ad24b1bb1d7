namespace Velto;

/// <summary>How far a battle has come.</summary>
public enum BattleProgressState
{
    SETUP,

    /// <summary>A guest is ready and waits for the first wave.</summary>
    BATTLE_READY,
    BATTLE,

    /// <summary>All enemies are dead, and the server doesn't know it yet.</summary>
    WAVE_ENEMY_DEAD,

    /// <summary>A wave has been announced.</summary>
    START_WAVE,
    CLEAR_WAVE,

    /// <summary>Won, or given up by this player: what becomes of its room is no longer his business.</summary>
    BATTLE_RESULT,

    /// <summary>The host takes up a battle where it was left.</summary>
    BATTLE_RESTART,
}
