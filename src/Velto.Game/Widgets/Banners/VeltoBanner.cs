namespace Velto;

/// <summary>Banners that take turns: by a flick, by the arrows, or by themselves.</summary>
public class VeltoBanner : CommonUIBase
{
    [Scene]
    BannerThumb _thumb1,
        _thumb2;

    [Scene]
    VeltoFlick _flick;

    [Scene]
    VeltoButtonBase _leftArrow,
        _rightArrow,
        _jumpButton;

    [Scene]
    HorizontalSlider _slider;

    [Scene]
    VeltoDots _dots;
    float _slideWidth = 940,
        _lotationTimeSecond = 5;
    BannerThumb _currentBanner = null!,
        _nextBanner = null!;
    Routine? _lotationRoutine;
    List<IBannerData> _bannerDataList = [];
    int _index;
    bool _isProcessing,
        _isLoop,
        _isAutoLotation;

    public Action? OnTapBanner;

    /// <summary>Counted from 1, and how many there are.</summary>
    public Action<int, int>? OnSlide;
    public bool IsBannerMultiple { get; set; }
    public IBannerData? CurrentBannerData { get; private set; }

    protected override void OnWake()
    {
        _flick.onFlick += OnFlick;
        _leftArrow.OnClickHandler = ShowPrev;
        _rightArrow.OnClickHandler = ShowNext;
        _jumpButton.OnClickHandler = OnTappedBanner;
        _jumpButton.ScaleRatio = 0.3f;
        _currentBanner = _thumb1;
        _nextBanner = _thumb2;
        _thumb2.Object.Offset = _thumb2.Object.Offset with { X = _slideWidth };
        _leftArrow.Object.Active = _rightArrow.Object.Active = false;
    }

    public void Setup(int bannerCount, List<IBannerData>? bannerDataList, bool autoLotation, bool isLoop)
    {
        _bannerDataList = bannerDataList ?? [];
        _isLoop = isLoop;
        _isAutoLotation = autoLotation;
        if (_bannerDataList.Count == 0)
        {
            Log.Error("_bannerDataList is null or empty.");
            return;
        }
        _index = Math.Min(_index, _bannerDataList.Count - 1);
        UpdateCurrentBanner(_bannerDataList[_index]);
        IsBannerMultiple = bannerCount > 1;
        _leftArrow.Object.Active = _rightArrow.Object.Active = IsBannerMultiple;
        _dots.Reset();
        if (IsBannerMultiple)
        {
            _dots.Setup(bannerCount);
            _dots.SwitchDot(_index + 1);
        }
        StartLotation();
        if (!isLoop)
            ResoloveArrowActive();
    }

    // Also when only something above it was hidden, which ends its routines.
    protected override void OnEnabled() => StartLotation();

    public void Show()
    {
        Object.Active = true;
        StartLotation();
    }

    public void Hide()
    {
        StopLotation();
        Object.Active = false;
    }

    public void ShowNext() => Flick(VeltoFlick.FlickDirection.Right, true);

    public void ShowPrev() => Flick(VeltoFlick.FlickDirection.Left, true);

    public void OnFlick(VeltoFlick.FlickDirection dir)
    {
        if (dir is VeltoFlick.FlickDirection.Left or VeltoFlick.FlickDirection.Right)
            Flick(dir, true);
    }

    public void StartLotation()
    {
        if (!_isAutoLotation || !IsBannerMultiple || !IsRunning)
            return;
        StopLotation();
        _lotationRoutine = Run(Lotation());
    }

    public void StopLotation() => _lotationRoutine?.Stop();

    public async Routine Lotation()
    {
        await Wait.Seconds(_lotationTimeSecond);
        _lotationRoutine = null;
        Flick(VeltoFlick.FlickDirection.Right, false);
    }

    public void Flick(VeltoFlick.FlickDirection dir, bool isUserInteraction)
    {
        if (!IsBannerMultiple || _isProcessing)
            return;
        StopLotation();
        var toRight = dir == VeltoFlick.FlickDirection.Right;
        if (PreSlide(toRight))
        {
            _isProcessing = true;
            Run(_slider.ChangeSlideContent(_currentBanner.Object, _nextBanner.Object, _slideWidth, toRight, Slid, !isUserInteraction));
        }
        if (!_isLoop)
            ResoloveArrowActive();
    }

    void Slid()
    {
        (_currentBanner, _nextBanner) = (_nextBanner, _currentBanner);
        _isProcessing = false;
        DotsSet(_index + 1);
        StartLotation();
    }

    public bool PreSlide(bool toRight)
    {
        var index = _index + (toRight ? 1 : -1);
        var count = _bannerDataList.Count;
        if (_isLoop)
            index = (index + count) % count;
        else if (index < 0 || index >= count)
            return false;
        _index = index;
        UpdateNextBanner(_bannerDataList[index]);
        OnSlide?.Invoke(index + 1, count);
        return true;
    }

    public void ResoloveArrowActive()
    {
        _leftArrow.Object.Active = _index >= 1;
        _rightArrow.Object.Active = _index < _bannerDataList.Count - 1;
    }

    public void DotsSet(int index) => _dots.SwitchDot(index);

    public void OnTappedBanner()
    {
        if (!_isProcessing)
            OnTapBanner?.Invoke();
    }

    public void UpdateCurrentBanner(IBannerData data) => Show(_currentBanner, data);

    public void UpdateNextBanner(IBannerData data) => Show(_nextBanner, data);

    void Show(BannerThumb banner, IBannerData data)
    {
        CurrentBannerData = data;
        banner.UpdateData(data);
    }
}
