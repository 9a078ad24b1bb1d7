namespace Velto;

/// <summary>What is heard and seen when something opens on the map.</summary>
static class MapCues
{
    const float RAYS_SCALE = 75;

    public static void Play(string sound)
    {
        if (VeltoAudioManager.Instance.Live is { } audio && audio.IsLoaded(VeltoAudioManager.GROUP_SE, sound))
            audio.PlaySE(sound, false);
    }

    /// <summary>Shows the place in a burst of light, then waits until the player has read of it.</summary>
    public static async Routine Unveil<T>(SceneObject icon, string sound, Action show, T place, Action<T, Action<string>>? announce)
    {
        Play(sound);
        EffectViewManager.Instance.PlayEffectOnUI(icon, EffectDefine.EF_GODLAY_00, RAYS_SCALE, isMute: true);
        show();
        await Wait.Seconds(0.5f);
        if (announce is not null)
            await Answer.To(read => announce(place, _ => read()));
    }
}
