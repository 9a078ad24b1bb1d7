namespace Velto;

/// <summary>All that lies over a story's scene but the balloon: the tap, fades, buttons, narration, pictures and the summary.</summary>
/// <remarks>Choices: ADV3dUIManager.Select.cs.</remarks>
public partial class ADV3dUIManager : ADV3dManager<ADV3dUIManager>
{
    const string FlashState = "DisplayFlash";
    const float FlashSeconds = 0.6f,
        FlashRise = 0.06f;

    static ADV3dCommandManager Commands => ADV3dCommandManager.Instance;
    static ADVCharaThumb Thumb => ADV3dMessageManager.Instance.CharaThumb;

    [Scene]
    Image _fadeImage,
        _fadeOverlayImage,
        _selectionBg,
        _flash,
        _autoIcon;

    [Scene]
    SceneObject _selectionItemContainer,
        _tappableIconContainer;

    [Scene]
    Template<ADV3dSelectionItemController> _selectionItemTemplate;

    [Scene(Optional = true)]
    ADV3dSkipButtonController? _skipButtonController;

    [Scene]
    ADV3dAutoButtonController _autoButtonController;

    [Scene]
    ADV3dNarrationController _narrationController;

    [Scene]
    VeltoButtonBase _screenButton;

    [Scene]
    ADV3dSummary _summary;

    [Scene]
    Animator _flashAnimator;

    [Scene]
    ADV3dLoading _loading;

    [Scene]
    ADV3dTitle _title;

    [Scene]
    ADV3dImageObject _imageObject;

    readonly Dictionary<string, ADVCharaThumbData> _charaThumbDataDic = [];
    ADV3dViewInfo _viewInfo = new();
    IADV3dMainBaseDelegate? _mainBaseDelegate;
    string? _currentCharaThumbId,
        _summaryText;

    public ADV3dTapController TapController => Object.GetOrAdd<ADV3dTapController>();
    public ADV3dTitle Title => _title;
    public ADV3dImageObject ImageObject => _imageObject;
    public bool IsShowSummary { get; private set; }
    public bool HasSummary => !string.IsNullOrEmpty(_summaryText);

    public bool IsAutoMode
    {
        get => Main("get")?.IsAutoMode ?? false;
        set => Main("set")?.IsAutoMode = value;
    }

    IADV3dMainBaseDelegate? Main(string access)
    {
        if (_mainBaseDelegate is null)
            Log.Error(ADV3dLogUtil.Log($"IsAutoMode {access}: _mainBaseDelegate is null"));
        return _mainBaseDelegate;
    }

    protected override void AfterAwake()
    {
        _summary.Object.Active = false;
        _selectionBg.Enabled = false;
        _screenButton.SetSeType(VeltoButtonBase.SeType.NONE);
        _screenButton.ScaleRatio = 0;
        _flashAnimator.Name(
            FlashState,
            () => new Sequence().Then(_flash.FadeTo(1, FlashRise)).Then(_flash.FadeTo(0, FlashSeconds - FlashRise))
        );
    }

    /// <summary>The scene begins covered; a fade of its script uncovers it.</summary>
    public void Setup(ADV3dDefine.ADVMode mode, string summary, ADV3dViewInfo viewInfo, IADV3dMainBaseDelegate mainBaseDelegate)
    {
        _viewInfo = viewInfo;
        _mainBaseDelegate = mainBaseDelegate;
        TapController.Setup(mode, _tappableIconContainer, _autoIcon);
        _skipButtonController.Live?.InitSkipButton();
        _autoButtonController.IniAutoButton();
        SetSummary(summary);
        Fade(Color.Black, 0, 0, null);
    }

    public void OnReadyADV() =>
        _screenButton.OnClickHandler = () =>
        {
            TapController.PlayMoveStepSE();
            Commands.TryExecuteStep();
        };

    // ---- the tap

    public void ActiveAutoView(bool isActive) => TapController.ActiveAutoView(isActive);

    public void SwitchAutoView(bool isAutoMode) => TapController.SwitchAutoView(isAutoMode);

    public void ShowTapableIcon() => TapController.ShowTapableIcon();

    public void HideTapableIcon() => TapController.HideTapableIcon();

    /// <summary>Words begin to appear: no tap is invited yet.</summary>
    public void BeginCaption()
    {
        HideTapableIcon();
        if (IsAutoMode)
            ActiveAutoView(true);
    }

    /// <summary>They are complete.</summary>
    public void EndCaption()
    {
        if (!IsAutoMode)
            ShowTapableIcon();
    }

    public void DisableScreenTap() => _screenButton.DisableTap();

    public void EnableScreenTap() => _screenButton.EnableTap();

    // ---- leaving early

    public void EnableSkipButton() => _skipButtonController.Live?.EnableSkipButton();

    public void HideSkipButton() => _skipButtonController.Live?.HideSkipButton();

    public void SetSummary(string text) => _summaryText = ADV3dUtil.UserNameTalkTextResolver(text, ADV3dMessageManager.Instance.UserName);

    public void ShowSummaryOrCompleteAllStep()
    {
        if (!HasSummary)
        {
            Commands.CompleteAllStep(isSkipped: true);
            return;
        }
        _summary.Object.Active = true;
        _summary.Show(_summaryText!);
        IsShowSummary = true;
    }

    public void HideSummary()
    {
        IsShowSummary = false;
        _summary.Hide();
        if (IsAutoMode && Commands.IsNowStepCommandsCompleted())
            Commands.TryExecuteStep();
    }

    // ---- fades

    /// <summary>Null when it takes no time; then the delay doesn't count either.</summary>
    public Tween? Fade(Color c, float duration, float delay, Action? onComplete)
    {
        if (duration > 0)
            return _fadeImage.ColorTo(c, duration, Ease.OutSine).Delay(delay).OnDone(() => onComplete?.Invoke());
        _fadeImage.Color = c;
        onComplete?.Invoke();
        return null;
    }

    public Tween FadeOverlay(Action? onComplete)
    {
        _fadeOverlayImage.Color = default;
        _fadeOverlayImage.Enabled = true;
        return _fadeOverlayImage.ColorTo(Color.Black, _viewInfo.EndFadeDuration, Ease.OutSine).OnDone(() => onComplete?.Invoke());
    }

    public void Flash(Action? onComplete)
    {
        _flashAnimator.Play(FlashState);
        DelayedCall.Execute(FlashSeconds, onComplete, this);
    }

    public void ShowLoading() => _loading.Show();

    public void HideLoading() => _loading.Hide();

    public void ShowNarration(string[]? list, Action? onShowAll) => _narrationController.Show(list, onShowAll);

    public void ShowAll() => _narrationController.ShowAll();

    public void HideNarration(Action? onComplete) => _narrationController.Hide(onComplete);

    // ---- the speaker's face

    public void RegisterCharaThumbData(string charaId, ADVCharaThumbData thumbData)
    {
        if (!_charaThumbDataDic.TryAdd(charaId, thumbData))
            Log.Error("Already Exist thumbData : " + charaId);
    }

    /// <returns>Whether another speaks than before.</returns>
    public bool ChangeThumb(string nextCharaId)
    {
        if (!_charaThumbDataDic.TryGetValue(nextCharaId, out var face))
        {
            Log.Error($"ThumbnailDat : {nextCharaId}");
            Thumb.Hide(isInstant: true);
            return false;
        }
        if (_currentCharaThumbId == nextCharaId)
            return false;
        _currentCharaThumbId = nextCharaId;
        Thumb.Hide(isInstant: true);
        Thumb.SetShowDur(0);
        Thumb.UpdateData(face.assetId, OnChangeThumb);
        return true;
    }

    public void OnChangeThumb(string charaId, bool isSuccess) => Thumb.Show(isInstant: false);

    public void ResetCurrentCharaThumbId() => _currentCharaThumbId = null;
}
