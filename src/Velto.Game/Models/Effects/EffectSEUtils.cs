namespace Velto;

/// <summary>Names and loads the sounds that effects play.</summary>
public static class EffectSEUtils
{
    /// <summary>ef_ui_tap_00 sounds like se_ui_tap_00.</summary>
    public static string? ResolveGessableSEId(string? effectId) =>
        effectId is { Length: >= 3 } ? EffectDefine.SOUND_EFFECT_ID_PREFIX + effectId[3..] : null;

    /// <summary>Side by side; one that fails counts as done.</summary>
    public static async Routine Load(IEnumerable<EffectSEData?>? sounds)
    {
        var audio = VeltoAudioManager.Instance;
        var waiting = 0;
        foreach (var sound in sounds ?? [])
        {
            if (string.IsNullOrEmpty(sound?.seId) || audio.IsLoaded(VeltoAudioManager.GROUP_SE, sound.seId))
                continue;
            waiting++;
            audio.Load(sound.seId, VeltoAudioManager.AudioTag.EFFECT, _ => waiting--);
        }
        await Wait.Until(() => waiting == 0);
    }
}
