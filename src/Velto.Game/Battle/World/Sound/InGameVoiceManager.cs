using static Velto.BattleVoice;

namespace Velto;

/// <summary>Lets those who fight speak: the own player and the enemies always, other players now and then and two at most.</summary>
public class InGameVoiceManager : Singleton<InGameVoiceManager>
{
    public const int MAX_VOICE_COUNT = 2;
    const int FIRST_RANK = 0,
        LAST_RANK = 3;

    // csharpier-ignore-start
    public static readonly BattleVoice[] INIT_PLAYER_VOICE_LIST = [ATTACK_WEAK1, ATTACK_STRONG1, DAMAGE1, WAVE_START1, WAVE_RESULT1, QUEST_RESULT1, SPECIAL];
    public static readonly BattleVoice[] OTHER_PLAYER_VOICE_LIST =
        [ATTACK_WEAK1, ATTACK_STRONG1, ATTACK_STRONG2, ATTACK_STRONG3, DAMAGE1, WAVE_START1, WAVE_RESULT1, QUEST_RESULT1, DEFEAT1, DEATH1, SPECIAL, JOIN1];
    public static readonly BattleVoice[] INIT_HUMANOID_BOSS_VOICE_LIST = [ATTACK_WEAK1, ATTACK_STRONG1, DAMAGE1];
    public static readonly BattleVoice[] HUMANOID_BOSS_VOICE_LIST =
        [BOSS_APPEAR, BOSS_POWER_UP1, BOSS_POWER_UP2, ATTACK_WEAK1, ATTACK_WEAK2, ATTACK_WEAK3, ATTACK_STRONG1, DAMAGE1, DEFEAT1, SPECIAL];
    // csharpier-ignore-end
    static readonly BattleVoice[] _weakAttacks = [ATTACK_WEAK1, ATTACK_WEAK2, ATTACK_WEAK3];
    static readonly BattleVoice[] _strongAttacks = [ATTACK_STRONG1, ATTACK_STRONG2, ATTACK_STRONG3];
    static readonly BattleVoice[] _damages = [DAMAGE1, DAMAGE3];

    static bool IsVoiceOff => VeltoQualitySettingManager.Instance.CurrentQuality.IsVoiceOff;

    readonly HashSet<string> _playingVoiceHashSet = [];

    /// <summary>Null outside a battle.</summary>
    public static new InGameVoiceManager Instance => Expected!;

    public void Reset() => _playingVoiceHashSet.Clear();

    // ---- situations; each tells whether a line began

    public bool PlayWeakAttack(PlayVoiceData data) => PlayRandomVoice(data, _weakAttacks) || PlayVoice(data, ATTACK_WEAK1);

    public bool PlayStrongAttack(PlayVoiceData data) => PlayRandomVoice(data, _strongAttacks) || PlayVoice(data, ATTACK_STRONG1);

    public bool PlayDamage(PlayVoiceData data) => PlayRandomVoice(data, _damages) || PlayVoice(data, DAMAGE1);

    public bool PlayDefeat(PlayVoiceData data) => PlayVoice(data, DEFEAT1);

    public bool PlayDead(PlayVoiceData data) => PlayVoice(data, DEATH1);

    public bool PlayJoined(PlayVoiceData data) => PlayVoice(data, JOIN1);

    public bool PlayWaveStart(PlayVoiceData data) => PlayVoice(data, WAVE_START1);

    public bool PlayWaveResult(PlayVoiceData data) => PlayAfterDefeat(data, WAVE_RESULT1);

    public bool PlayQuestResult(PlayVoiceData data) => PlayAfterDefeat(data, QUEST_RESULT1);

    public void PlayGameOver(PlayVoiceData data) => PlayVoice(data, GAME_OVER1);

    public void PlaySpecial(PlayVoiceData data) => PlayVoice(data, SPECIAL);

    public bool PlaySkillFlash(PlayVoiceData data) => PlayVoice(data, FLASH);

    public bool PlayContinue(PlayVoiceData data) => PlayVoice(data, CONTINUE);

    public bool PlayBossAppear(PlayVoiceData data) => PlayVoice(data, BOSS_APPEAR);

    public void PlayBossPowerup1(PlayVoiceData data) => PlayVoice(data, BOSS_POWER_UP1);

    public void PlayBossPowerup2(PlayVoiceData data) => PlayVoice(data, BOSS_POWER_UP2);

    public bool PlayChainSkillVoice(PlayVoiceData data, int gear)
    {
        var line = gear switch
        {
            1 => ATTACK_WEAK3,
            2 => ATTACK_STRONG1,
            3 => ATTACK_STRONG3,
            _ => ATTACK_WEAK1,
        };
        return PlayVoice(data, line) || PlayVoice(data, ATTACK_WEAK1);
    }

    public bool PlayHuntRankVoice(PlayVoiceData data, bool isRankup, int rank) =>
        PlayHuntVoice(
            data,
            (isRankup, rank) switch
            {
                (true, FIRST_RANK) => HuntBattleVoice.RANK_UP_VOICE_02,
                (true, _) => HuntBattleVoice.RANK_UP_VOICE_01,
                (false, LAST_RANK) => HuntBattleVoice.RANK_DOWN_VOICE_02,
                (false, _) => HuntBattleVoice.RANK_DOWN_VOICE_01,
            }
        );

    // Who strikes the last blow cheers twice, and has but one mouth.
    bool PlayAfterDefeat(PlayVoiceData data, BattleVoice line)
    {
        if (!PlayVoice(data, line))
            return false;
        VoiceManager.Instance?.Stop(data.voiceCharaId, (int)DEFEAT1);
        return true;
    }

    // ---- requests

    public bool PlayRandomVoice(PlayVoiceData data, IReadOnlyList<BattleVoice> voices) =>
        PlayVoice(data, voices[GameRandom.Range(0, voices.Count)]);

    public bool PlayVoice(PlayVoiceData data, BattleVoice voiceEnum)
    {
        if (!IsHeard(data))
            return false;
        if (IsIgoreVoice(data, voiceEnum))
            return PlayVoice(data.voiceCharaId, voiceEnum);
        return CheckPlayableVoice(data) && PlayCounted(data, (int)voiceEnum);
    }

    public bool PlayHuntVoice(PlayVoiceData data, HuntBattleVoice voiceEnum) =>
        IsHeard(data) && CheckPlayableHuntVoice(data) && PlayCounted(data, (int)voiceEnum);

    /// <summary>Under no rule.</summary>
    public bool PlayVoice(string voiceCharaId, BattleVoice voiceEnum) => Play(voiceCharaId, (int)voiceEnum, null);

    /// <summary>Under no rule, and just this line.</summary>
    public bool PlayRandomVoice(string voiceCharaId, BattleVoice voiceEnum, Action? onPlayComplete) =>
        Play(voiceCharaId, (int)voiceEnum, onPlayComplete);

    /// <summary>Whether the line needs no free place among the speakers.</summary>
    public bool IsIgoreVoice(PlayVoiceData data, BattleVoice voiceEnum) =>
        data.isMyUser
        || data.isEnemy
        || voiceEnum is FLASH or WAVE_START1 or WAVE_RESULT1 or QUEST_RESULT1 or BOSS_APPEAR or DEATH1 or CONTINUE;

    public bool CheckPlayableVoice(PlayVoiceData data) =>
        _playingVoiceHashSet.Count < MAX_VOICE_COUNT && data.isSameMyUserTarget && CheckPlayableHuntVoice(data);

    public bool CheckPlayableHuntVoice(PlayVoiceData data) => !_playingVoiceHashSet.Contains(data.userId);

    static bool IsHeard(PlayVoiceData data) =>
        !IsVoiceOff && (data.isMyUser || data.isEnemy || GameRandom.Range(0f, 1f) < InGameDefine.OTHER_PLAYER_VOICE_RATIO);

    bool PlayCounted(PlayVoiceData data, int num)
    {
        var userId = data.userId;
        if (!Play(data.voiceCharaId, num, () => _playingVoiceHashSet.Remove(userId)))
            return false;
        _playingVoiceHashSet.Add(userId);
        return true;
    }

    static bool Play(string voiceCharaId, int num, Action? onEnd) => VoiceManager.Instance?.Play(voiceCharaId, num, onEnd) == true;

    // ---- loading

    public async Routine LoadInitPlayerVoice(string voiceCharaId, Action? onComplete, Action<float>? onProgress)
    {
        if (IsVoiceOff)
        {
            onComplete?.Invoke();
            onProgress?.Invoke(1);
            return;
        }
        foreach (var (i, voice) in INIT_PLAYER_VOICE_LIST.Index())
        {
            await Load(voiceCharaId, (int)voice);
            onProgress?.Invoke((i + 1f) / INIT_PLAYER_VOICE_LIST.Length);
        }
        onComplete?.Invoke();
    }

    public async Routine LoadBossVoice(string voiceCharaId, bool isInitLoad)
    {
        if (IsVoiceOff)
            return;
        foreach (var voice in isInitLoad ? INIT_HUMANOID_BOSS_VOICE_LIST : HUMANOID_BOSS_VOICE_LIST)
            await Load(voiceCharaId, (int)voice);
    }

    public Routine Load(string voiceCharaId, int num) =>
        VoiceManager.Load(VoiceManager.ResolveAudioClipName(voiceCharaId, num), null, VeltoAudioManager.AudioTag.INGAME);
}
