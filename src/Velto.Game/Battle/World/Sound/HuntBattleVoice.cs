namespace Velto;

/// <summary>What is said when the placing in a hunt changes; each value is the number of the line.</summary>
public enum HuntBattleVoice
{
    RANK_UP_VOICE_01 = 31,
    RANK_UP_VOICE_02 = 32,
    RANK_DOWN_VOICE_01 = 28,
    RANK_DOWN_VOICE_02 = 26,
}
