using static Velto.VeltoAudioManager;

namespace Velto;

/// <summary>Lets characters speak: their lines are numbered, and each place in the game uses some of the numbers.</summary>
public class VoiceManager : Singleton<VoiceManager>
{
    /// <summary>The lines of one situation.</summary>
    readonly record struct VoiceLoadData(int startIndex, int total)
    {
        public static VoiceLoadData Of(VoiceSituation situation)
        {
            switch (situation)
            {
                case VoiceSituation.BATTLE_PLAYER:
                    return new(46, 33);
                case VoiceSituation.BATTLE_ENEMY:
                    return new(46, 16);
                case VoiceSituation.DECK:
                    return new(66, 3);
                case VoiceSituation.GACHA:
                    return new(82, 1);
                case VoiceSituation.LIMIT_BREAK:
                    return new(79, 3);
                case VoiceSituation.BOOK:
                    return new(83, 3);
                case VoiceSituation.OTHER:
                    return new(86, 5);
                default:
                    Log.Error($"Invalid : {situation}");
                    return default;
            }
        }
    }

    public static string ResolveAudioClipName(string voiceCharaId, int num) => FormattableString.Invariant($"{voiceCharaId}_{num}");

    public static bool HasVoiceClip(string audioClipId) => VeltoAudioManager.Instance.IsLoaded(GROUP_VOICE, audioClipId);

    /// <summary>Loads one line after the other and reports each.</summary>
    public async Routine Load(string? voiceCharaId, VoiceSituation situation, Action<bool>? onComplete, AudioTag audioTag)
    {
        if (string.IsNullOrEmpty(voiceCharaId))
        {
            onComplete?.Invoke(false);
            return;
        }
        var lines = VoiceLoadData.Of(situation);
        for (var i = 0; i < lines.total; i++)
            await Load(ResolveAudioClipName(voiceCharaId, lines.startIndex + i), onComplete, audioTag);
    }

    public static async Routine Load(string? assetName, Action<bool>? onComplete, AudioTag audioTag)
    {
        var isLoaded =
            !string.IsNullOrEmpty(assetName)
            && (
                HasVoiceClip(assetName) || await Answer.Of<bool>(answered => VeltoAudioManager.Instance.Load(assetName, audioTag, answered))
            );
        onComplete?.Invoke(isLoaded);
    }

    /// <summary>Says a line only when it is loaded already.</summary>
    public bool Play(string voiceCharaId, int index, Action? onPlayComplete)
    {
        var clip = ResolveAudioClipName(voiceCharaId, index);
        return HasVoiceClip(clip) && VeltoAudioManager.Instance.PlayVoice(clip, onPlayComplete) != -1;
    }

    /// <summary>Loads the line first when it must.</summary>
    public void Play(string? audioClipName, AudioTag tagName, Action<bool>? loadComplete, Action? playComplete) =>
        Run(
            Load(
                audioClipName,
                isLoaded =>
                {
                    loadComplete?.Invoke(isLoaded);
                    if (isLoaded)
                        VeltoAudioManager.Instance.PlayVoice(audioClipName!, playComplete);
                },
                tagName
            )
        );

    public void Play(string? voiceCharaId, int index, AudioTag tagName, Action<bool>? loadComplete, Action? playComplete) =>
        Play(string.IsNullOrEmpty(voiceCharaId) ? null : ResolveAudioClipName(voiceCharaId, index), tagName, loadComplete, playComplete);

    public static void Stop(string assetId)
    {
        if (VeltoAudioManager.Instance.Live is not null && HasVoiceClip(assetId))
            VeltoAudioManager.Instance.StopVoice(assetId, 0, null);
    }

    public void Stop(string voiceCharaId, int index) => Stop(ResolveAudioClipName(voiceCharaId, index));
}
