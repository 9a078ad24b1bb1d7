using static Velto.BattleVoice;

namespace Velto;

/// <summary>The voices of a battle.</summary>
public class InGameVoiceManager
{
    // csharpier-ignore
    public static readonly BattleVoice[] OTHER_PLAYER_VOICE_LIST = [ATTACK_WEAK1, ATTACK_STRONG1, ATTACK_STRONG2, ATTACK_STRONG3, DAMAGE1, WAVE_START1, WAVE_RESULT1, QUEST_RESULT1, DEFEAT1, DEATH1, SPECIAL, JOIN1];

    // csharpier-ignore
    public static readonly BattleVoice[] HUMANOID_BOSS_VOICE_LIST = [BOSS_APPEAR, BOSS_POWER_UP1, BOSS_POWER_UP2, ATTACK_WEAK1, ATTACK_WEAK2, ATTACK_WEAK3, ATTACK_STRONG1, DAMAGE1, DEFEAT1, SPECIAL];
}
