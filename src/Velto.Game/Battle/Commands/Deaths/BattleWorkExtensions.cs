namespace Velto;

/// <summary>Questions to the rules of a battle that several commands ask.</summary>
static class BattleWorkExtensions
{
    /// <summary>Nothing can change its result any more.</summary>
    public static bool IsOver(this IBattleWork battle) =>
        battle.BattleProgressState == BattleProgressState.BATTLE_RESULT
        || battle.BattleProgressState == BattleProgressState.WAVE_ENEMY_DEAD && battle.IsLastWave();
}
