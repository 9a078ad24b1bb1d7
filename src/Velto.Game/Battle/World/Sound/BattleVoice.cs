namespace Velto;

/// <summary>What is said in a battle; each value is the number of the line.</summary>
public enum BattleVoice
{
    BOSS_POWER_UP1 = 13,
    BOSS_POWER_UP2 = 20,
    BOSS_APPEAR = 23,
    ATTACK_WEAK1 = 46,
    ATTACK_WEAK2 = 47,
    ATTACK_WEAK3 = 48,
    ATTACK_STRONG1 = 49,
    ATTACK_STRONG2 = 50,
    ATTACK_STRONG3 = 51,
    DEFEAT1 = 52,
    SPECIAL = 55,
    DAMAGE1 = 56,
    DAMAGE3 = 58,
    DEATH1 = 59,
    JOIN1 = 62,
    FLASH = 65,
    WAVE_START1 = 66,
    WAVE_RESULT1 = 69,
    QUEST_RESULT1 = 72,
    GAME_OVER1 = 75,
    CONTINUE = 78,
}
