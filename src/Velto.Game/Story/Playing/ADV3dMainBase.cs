namespace Velto;

/// <summary>One story from its download to its end: stage, people, camera and screen lie below it.</summary>
public class ADV3dMainBase : Component, IADV3dMainBaseDelegate
{
    const float FirstProgress = 0.015f;

    bool _ready;
    ADV3dLoadingState _loadingState;

    // A letter says less than an ideograph, so letters come faster.
    readonly ADV3dViewInfo _viewInfo = new()
    {
        CharDelay = 0.03f,
        CharBrDelay = 0.4f,
        NameSlideDuration = 0.25f,
    };
    Action<bool>? _onComplete;
    bool _isAutoMode;

    public event Action<ADV3dLoadingState>? OnChangeLoadingState;

    /// <summary>Its files have not come, and the player won't wait for them.</summary>
    public event Action? OnLoadFailed;

    public ADV3dLoader Loader => Object.GetOrAdd<ADV3dLoader>();

    public ADV3dLoadingState LoadingState
    {
        get => _loadingState;
        set
        {
            _loadingState = value;
            OnChangeLoadingState?.Invoke(value);
            Log.Info($"<color=lime>======== [ADV3d]ADV3dLoadingState {value} ========</color>");
            Log.Info($"[ADV] ADV3dLoadingState: {value}");
        }
    }

    public virtual bool IsAutoMode
    {
        get => _isAutoMode;
        set
        {
            SaveAutoMode(value);
            _isAutoMode = value;
        }
    }

    protected override void OnWake() => VeltoAssetManager.HurryFor(this); // each of its people brings dozens of motions

    /// <param name="onShowLoading">From 0 to 1.</param>
    /// <param name="onComplete">Learns whether the player skipped.</param>
    public void StartADVWithDto(ADV3dDto dto, Action<float>? onShowLoading, Action<bool>? onComplete)
    {
        _onComplete = onComplete;
        ADV3dUtil.OnLoadProgress(FirstProgress, "script", onShowLoading);
        Run(_StartAdvWithDto(dto, onShowLoading));
    }

    protected virtual async Routine _StartAdvWithDto(ADV3dDto dto, Action<float>? onShowLoading)
    {
        Loader.CreateLoadAssetList(dto);
        _isAutoMode = GetAutoMode();
        EnableNeverSleep(_isAutoMode);

        var preDownloadedAmount = 0f;
        if (!await Loader.PreDownloadAssetBundle(onShowLoading, amount => preDownloadedAmount = amount))
        {
            OnLoadFailed?.Invoke();
            return;
        }
        SaveLocalData();
        LoadingState = ADV3dLoadingState.COMPLETE_DOWNLOAD;

        var commands = ADV3dCommandManager.Instance;
        commands.Setup(dto, _viewInfo, Loader, onShowLoading, CompleteADV, this);
        ADV3dCameraManager.Instance.Setup(commands.Mode);
        ADV3dCharaManager.Instance.Setup(commands.Mode);
        ADV3dMessageManager.Instance.Setup(commands.Mode, ResolveUserName(), _viewInfo);
        ADV3dUIManager.Instance.Setup(commands.Mode, dto.summary, _viewInfo, this);
        ADV3dAudioManager.Instance.Setup(_viewInfo);
        commands.ExecuteBeforeFirstStep(OnFirstLoadComplete, preDownloadedAmount);
    }

    void OnFirstLoadComplete()
    {
        LoadingState = ADV3dLoadingState.COMPLETE_LOAD;
        ADV3dUIManager.Instance.OnReadyADV();
        _ready = true;
    }

    public void OnExecuteContentBack()
    {
        if (!_ready)
            return;
        var screen = ADV3dUIManager.Instance;
        if (screen.IsShowSummary)
            screen.HideSummary();
        else
            screen.ShowSummaryOrCompleteAllStep();
    }

    public void CompleteADV(bool isSkipped)
    {
        Log.Info("[ADV] ADV Complete");
        ADV3dEffectManager.Instance.UnloadCachedEffect();
        LetSleep();
        _onComplete?.Invoke(isSkipped);
    }

    // A failure may lead to the title in the middle of a story.
    protected override void OnDestroyed() => LetSleep();

    void LetSleep()
    {
        if (_isAutoMode)
            EnableNeverSleep(false);
    }

    public string ResolveUserName()
    {
        if (ServiceContainer.WorkManager.ProfileWork.GetMyProfile()?.Name is { Length: > 0 } name)
            return name;
        // No fault: the first two stories are told before he is asked for it.
        Log.Info("UserNameが取得出来ませんでした。");
        return I18nHelper.Get("FALL_BACK_USER_NAME") ?? "";
    }

    /// <summary>The home screen shows the place of the last story.</summary>
    public void SaveLocalData()
    {
        if (VeltoUserDataStorageUtility.GetStorage<HomeData>(VeltoUserDataStorageKey.HOME) is not { } home)
            return;
        home.LastAdvBgName = Loader.GetFirstBg2dId();
        VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.HOME, home);
    }

    public void EnableNeverSleep(bool isNeverSleep) => Screen.KeepAwake = isNeverSleep;

    public void SaveAutoMode(bool isAutoMode)
    {
        EnableNeverSleep(isAutoMode);
        VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.ADV_AUTO, isAutoMode.ToString());
    }

    public bool GetAutoMode() => VeltoUserDataStorageUtility.GetStorage<string>(VeltoMachineStorageKey.ADV_AUTO) == bool.TrueString;
}
