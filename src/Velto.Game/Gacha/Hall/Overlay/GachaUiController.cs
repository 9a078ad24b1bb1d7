namespace Velto;

/// <summary>All that lies flat over the hall: the taps, the white between two scenes, the tap sign and the lettering of a rarity.</summary>
public class GachaUiController : Component
{
    [Scene]
    GachaUICommonView _commonUIView;

    [Scene]
    GachaUIRewardView _rewardView;

    [Scene]
    GachaUIStandbyView _standbyView;

    bool _isShowing;

    public void Setup(Action? OnScreenTappedHandler)
    {
        _commonUIView.Setup();
        _rewardView.Setup();
        _commonUIView.TappableView.OnClickHandler = () => OnScreenTappedHandler?.Invoke();
    }

    /// <summary>Once for each reward, until it is hidden.</summary>
    public void ShowRarity(GachaFacilityModel.Reward item)
    {
        if (_isShowing || item.Rarity == Rarity.NONE)
            return;
        _isShowing = true;
        _rewardView.Hide();
        _rewardView.Initialize(item);
        _rewardView.ShowRarity();
    }

    public void HideRarity()
    {
        _isShowing = false;
        _rewardView.HideRarity();
    }

    public void Hide()
    {
        _isShowing = false;
        _rewardView.Hide();
    }

    public void SetText(string name) => _rewardView.SetText(name);

    public void ShowCanvas() => _rewardView.ShowCanvas();

    public void EnableScreenTap() => _commonUIView.EnableScreenTap();

    public void DisableScreenTap() => _commonUIView.DisableScreenTap();

    public void ShowTappableImage() => _commonUIView.ShowTappableImage();

    public void HideTappableImage() => _commonUIView.HideTappableImage();

    public void WhiteOutAndIn(float duration, Action callback) => _commonUIView.WhiteOutAndIn(duration, callback);

    public Tween WhiteOut(float duration, Action? callback) => _commonUIView.WhiteOut(duration, callback);

    public Tween WhiteIn(float duration, Action? callback) => _commonUIView.WhiteIn(duration, callback);

    public void ScreenFrash() => _commonUIView.ScreenFlash();

    public void ShowTapToStart() => _standbyView.ShowTapToStartAnimation();

    public void ShowOnTappedAnimation() => _standbyView.ShowOnTappedAnimation();
}
