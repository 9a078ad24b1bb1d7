namespace Velto;

// The battle is silent until its voices and sounds are built.

// csharpier-ignore
public enum BattleVoice
{
    BOSS_POWER_UP1 = 13,
    BOSS_POWER_UP2 = 20,
    BOSS_APPEAR = 23,
}

// csharpier-ignore
public enum HuntBattleVoice
{
    RANK_UP_VOICE_01 = 31,
}

public class PlayVoiceData
{
    public string userId = "",
        voiceCharaId = "";
    public bool isMyUser,
        isSameMyUserTarget,
        isEnemy;
}

// csharpier-ignore
public partial class InGameVoiceManager
{
    public static readonly InGameVoiceManager Instance = new();
    public static readonly BattleVoice[] OTHER_PLAYER_VOICE_LIST = [],
        HUMANOID_BOSS_VOICE_LIST = [];

    public bool PlayWeakAttack(PlayVoiceData data) => false;

    public bool PlayStrongAttack(PlayVoiceData data) => false;

    public bool PlayDamage(PlayVoiceData data) => false;

    public bool PlayDefeat(PlayVoiceData data) => false;

    public bool PlayDead(PlayVoiceData data) => false;

    public bool PlayJoined(PlayVoiceData data) => false;

    public bool PlayWaveStart(PlayVoiceData data) => false;

    public bool PlayWaveResult(PlayVoiceData data) => false;

    public bool PlayQuestResult(PlayVoiceData data) => false;

    public bool PlayGameOver(PlayVoiceData data) => false;

    public bool PlaySpecial(PlayVoiceData data) => false;

    public bool PlaySkillFlash(PlayVoiceData data) => false;

    public bool PlayContinue(PlayVoiceData data) => false;

    public bool PlayBossAppear(PlayVoiceData data) => false;

    public bool PlayBossPowerup1(PlayVoiceData data) => false;

    public bool PlayBossPowerup2(PlayVoiceData data) => false;

    public bool PlayChainSkillVoice(PlayVoiceData data, int gear) => false;

    public bool PlayHuntRankVoice(PlayVoiceData data, bool isRankup, int rank) => false;

    public Routine LoadInitPlayerVoice(string voiceCharaId, Action? onComplete, Action<float>? onProgress) => Routine.Done;

    public Routine LoadBossVoice(string voiceCharaId, bool isInitLoad) => Routine.Done;

    public Routine Load(string voiceCharaId, int num) => Routine.Done;
}

// csharpier-ignore
public partial class InGameAudioManager : Singleton<InGameAudioManager>
{
    public static new InGameAudioManager Instance => Engine.Current.Root.GetOrAdd<InGameAudioManager>();

    public int PlaySE(string seId, bool isLoop = false, object? data = null) => -1;

    public void StopSE(int id, float duration) { }

    public void StopBgm(float duration) { }

    public void PlayHitSE(EffectDefine.EffectLv efLv, Attribute attr) { }
}
