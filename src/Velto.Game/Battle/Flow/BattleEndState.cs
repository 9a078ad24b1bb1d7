namespace Velto;

/// <summary>How the end of a battle stands that the player fights alone.</summary>
public enum BattleEndState
{
    BATTLE_RESULT,

    /// <summary>Won, and the server may not know it yet.</summary>
    WAVE_COMPLETE,
    BATTLE_RETIRE,

    /// <summary>It goes on after a continue.</summary>
    OTHER,
}
