namespace Velto;

/// <summary>Fetches all that a battle will show in one go, loads its music, sounds and effects, and moves the loading gauge.</summary>
/// <remarks>Here: the loading. Files: which files a battle needs. Each mode adds to the lists.</remarks>
public partial class BaseBattleAssetLoadHelper
{
    const float DOWNLOAD_START = 0.14f;
    const float DOWNLOAD_END = 0.6f;
    const float BGM_FADE_OUT = 0.5f;

    static VeltoAssetManager Assets => VeltoAssetManager.Instance;
    static VeltoAudioManager Audio => VeltoAudioManager.Instance;

    public BattleViewModelHelper VMHelper { get; set; } = null!;
    public float BattleStartProgressRatio { get; private set; }
    public virtual IBattleWork BattleWork => VMHelper.BattleWork;

    public virtual string[] GetRequiredEffectList() => InGameDefine.REQUIRED_EFFECT_LIST;

    public virtual string[] GetInitLoadEffectList() => InGameDefine.INIT_EFFECT_LIST;

    public virtual string[] GetResultSEList() => InGameDefine.RESULT_SE_LIST;

    public virtual string[] GetDefaultSEList() => InGameDefine.DEFAULT_SE_LIST;

    public virtual string[]? GetRequiredSEList() => null;

    public virtual async Routine PreDownload(StartBattleResult startBattleResult)
    {
        var download = Answer.Of<List<Vessa.DownloadError>?>(done => Assets.PreDownload(FilesOf(startBattleResult.StageInfo!), done));
        VMHelper.Run(download);
        while (!download.IsEnded)
        {
            OnLoadProgress(float.Lerp(DOWNLOAD_START, DOWNLOAD_END, Assets.PreDownloadProgress), nameof(PreDownload));
            await Wait.Frame;
        }
        // A file that doesn't exist has its stand-in. One that didn't get through would be waited for again by everybody who needs it.
        if (download.Result?.Exists(static error => error.CanRetry) == true)
        {
            BattleWork.OnLoadAssetTimeout();
            await Wait.Until(static () => false);
        }
        OnLoadProgress(DOWNLOAD_END, nameof(PreDownload));
        HoldModels(startBattleResult.StageInfo!);
    }

    // The fighters are built one after the other, file by file. Read side by side now, the files are there when they are asked for.
    void HoldModels(Stage stage)
    {
        foreach (var file in ModelFilesOf(stage).Where(Vessa.VessaManager.Caching.IsLatestAssetBundleCached))
            Assets.LoadAllAssets(file, VMHelper.Object);
    }

    // ---- sounds

    /// <param name="stage">None: only the result will be shown.</param>
    /// <param name="onComplete">The battle can begin; most sounds follow after it.</param>
    public virtual async Routine LoadInitAudio(Stage? stage, Action<int, int, string>? onProgress, Action? onComplete)
    {
        var jingles = InGameDefine.DEFAULT_ME_LIST;
        var total = jingles.Length + (stage is null ? 1 : 2);
        var music = stage is null ? InGameDefine.RESULT_BGM_ID : stage.BgmId ?? "";
        onProgress?.Invoke(1, total, music);
        var isPlaying = music.Length > 0 && await Answer.Of<bool>(done => LoadAndPlayBGM(music, done));
        if (!isPlaying && stage is not null)
            await Answer.Of<bool>(done => LoadAndPlayBGM(InGameDefine.DEFAULT_BATTLE_BGM_ID, done));
        await LoadAudioList(jingles, 1, total, onProgress);

        var needed = (stage is null ? GetResultSEList() : GetRequiredSEList()) ?? [];
        await LoadAudioList(needed, 1 + jingles.Length, total + needed.Length, stage is null ? onProgress : null);
        onComplete?.Invoke();
        if (stage is not null)
            await LoadAudioList(GetDefaultSEList(), 0, 0, null);
    }

    public async Routine LoadAudioList(string[]? list, int now, int total, Action<int, int, string>? onProgress)
    {
        var awaited = 0;
        foreach (var id in (list ?? []).Where(static id => !string.IsNullOrEmpty(id)))
        {
            onProgress?.Invoke(++now, total, id);
            awaited++;
            Audio.Load(id, VeltoAudioManager.AudioTag.INGAME, _ => awaited--);
        }
        await Wait.Until(() => awaited == 0);
    }

    public void LoadAndPlayBGM(string bgmId, Action<bool>? onComplete)
    {
        if (VeltoQualitySettingManager.Instance.CurrentQuality.IsBGMOff)
        {
            onComplete?.Invoke(true);
            return;
        }
        Audio.Load(
            bgmId,
            VeltoAudioManager.AudioTag.INGAME,
            isLoaded =>
            {
                if (isLoaded)
                    Audio.PlayBGM(bgmId, loop: true, fadeInTime: 0, BGM_FADE_OUT);
                onComplete?.Invoke(isLoaded);
            }
        );
    }

    // ---- effects

    /// <param name="onComplete">The battle can begin; the effects of its first seconds follow after it.</param>
    public virtual async Routine LoadInitEffect(Action<int, int, string>? progress, Action? onComplete)
    {
        var count = 0;
        var total = GetInitLoadEffectList().Length + GetRequiredEffectList().Length;
        await Answer.To(done =>
            StartLoadEffectTemplate(
                GetRequiredEffectList(),
                done,
                () =>
                {
                    Log.Error(LogUtils.Effect("Load Fail Init Effect"));
                    done();
                },
                (_, id) => progress?.Invoke(++count, total, id)
            )
        );
        onComplete?.Invoke();
        StartLoadEffectTemplate(GetInitLoadEffectList(), null, null, null);
    }

    public void StartLoadEffectTemplate(string[] target, Action? onComplete, Action? onError, Action<float, string>? progress) =>
        EffectLoader.Instance.Load(
            new()
            {
                effectAssetNames = target,
                onComplete = onComplete,
                onError = onError,
                onProgress = progress,
            }
        );

    // ---- the gauge

    public void OnLoadProgress(float ratio, string title)
    {
        BattleStartProgressRatio = ratio;
        VMHelper.LoadingVM?.GenericProgress = ratio;
    }

    /// <summary>So many of the steps from one ratio to another are done.</summary>
    public void OnLoadProgress(float goal, float tempProgress, int cnt, int total, string title) =>
        OnLoadProgress(float.Lerp(tempProgress, goal, Math.Min(cnt / (float)total, 1)), title);
}
