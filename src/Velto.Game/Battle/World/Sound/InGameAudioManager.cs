namespace Velto;

/// <summary>The music, jingles and sounds of a battle. What was loaded for it leaves with it.</summary>
public class InGameAudioManager : Singleton<InGameAudioManager>
{
    const float BGM_CHANGE_FADE = 0.5f;
    const string HIT_SE = "se_un_hit_";

    int _wishes;

    static VeltoAudioManager Audio => VeltoAudioManager.Instance;
    static bool IsBGMOff => VeltoQualitySettingManager.Instance.CurrentQuality.IsBGMOff;

    protected override void AfterDestroy()
    {
        // A second one is destroyed as it wakes, while the battle goes on.
        if (Instance == null)
            Audio.Live?.Unload(VeltoAudioManager.AudioTag.INGAME);
    }

    /// <returns>The number to stop it by; -1 when nothing plays.</returns>
    public int PlaySE(string seId, bool isLoop = false, SEPlayableData? data = null) =>
        data?.IsPlayable() == false ? -1 : Audio.Live?.PlaySE(seId, isLoop) ?? -1;

    public void StopSE(int id, float duration) => Audio.Live?.StopSE(id, duration);

    public void PlayME(string meId) => Audio.PlaySE(meId, false);

    public void PlayHitSE(EffectDefine.EffectLv efLv, Attribute attr)
    {
        var element = attr switch
        {
            Attribute.DARK => "dark",
            Attribute.EARTH => "ground",
            Attribute.FIRE => "fire",
            Attribute.LIGHT => "light",
            Attribute.WATER => "water",
            Attribute.WIND => "wind",
            _ => null,
        };
        PlaySE(element is null ? HIT_SE : $"{HIT_SE}{element}_0{Math.Max((int)efLv - 1, 0)}");
    }

    /// <param name="bgmId">None keeps what plays, and ends a silence with the usual music.</param>
    public void PlayBattleBgm(string? bgmId, Action<bool>? onComplete)
    {
        if (IsBGMOff || Audio.IsPlayingBGM(bgmId))
            onComplete?.Invoke(true);
        else if (string.IsNullOrEmpty(bgmId))
            PlayFallbackBgm(onComplete);
        else
            LoadAndPlayBGM(bgmId, onComplete);
    }

    public void PlayFallbackBgm(Action<bool>? onComplete) => LoadAndPlayBGM(InGameDefine.DEFAULT_BATTLE_BGM_ID, onComplete);

    /// <summary>What comes late, when something else is wanted or nothing any more, isn't played.</summary>
    public void LoadAndPlayBGM(string bgmId, Action<bool>? onComplete)
    {
        var wish = ++_wishes;
        if (IsBGMOff)
            onComplete?.Invoke(true);
        else
            Audio.Load(bgmId, VeltoAudioManager.AudioTag.INGAME, Play);

        void Play(bool isLoaded)
        {
            if (isLoaded && wish == _wishes && !IsDestroyed)
                Audio.PlayBGM(bgmId, loop: true, fadeInTime: 0, BGM_CHANGE_FADE);
            onComplete?.Invoke(isLoaded);
        }
    }

    public void StopBgm(float duration)
    {
        _wishes++;
        if (!IsBGMOff)
            Audio.StopBGM(duration, null);
    }
}
