namespace Velto;

/// <summary>The player's placing in a hunt. It turns over when it changes, and is hidden on the last stretch.</summary>
public class InGameHuntMyRank : InGameViewModuleBase
{
    const float HIDDEN_X = -150,
        SHOWN_X = 154,
        SLIDE_DURATION = 0.3f,
        SHOW_DELAY = 0.7f,
        FADE_DURATION = 0.5f,
        KIRA_X = 384;

    [Scene(VeltoConfig.INGAME_USER_COUNT)]
    Sprite[] _rankTextures;

    [Scene]
    Image _rankImage,
        _rankAnimImage,
        _kiraImage,
        _pinchImage,
        _chanceImage;
    bool _isVisible = true,
        _isFirst,
        _isNearLower,
        _isNearUpper;
    Tween? _rankAnim,
        _kiraAnim;

    SceneObject Badge => _rankImage.Object;

    public void Init()
    {
        if (!IsRunning)
            return;
        Badge.SetAnchoredPosX(HIDDEN_X);
        _rankAnimImage.Alpha = 0;
        _pinchImage.Enabled = _chanceImage.Enabled = false;
    }

    public void Show()
    {
        if (!IsRunning)
            return;
        SlideTo(SHOWN_X, SHOW_DELAY);
        // They went with the badge, and their next change may be far off.
        ShowMarks();
        if (_isVisible && _isFirst)
            StartKiraEffect();
    }

    public void Hide()
    {
        if (!IsRunning)
            return;
        SlideTo(HIDDEN_X, delay: 0);
        StopKiraEffect();
        _pinchImage.Enabled = _chanceImage.Enabled = false;
    }

    void SlideTo(float x, float delay)
    {
        _rankAnim?.Finish();
        Tween.Stop(Badge);
        Badge.MoveXTo(x, SLIDE_DURATION, Ease.OutQuart).Delay(delay);
    }

    public void OnChangeHuntRank(int rank)
    {
        if (!_isVisible)
            return;
        if (_rankTextures.GetSafeValue(rank) is not { } sprite)
        {
            Log.Error("Invalid hunt score rank : rank = " + rank);
            return;
        }
        _rankAnim?.Finish();
        _rankAnim = HuntRankFlip
            .Make(_rankImage, sprite, smallScale: 0.4f, fullScale: 1, onTurned: () => FlashCopy(sprite))
            .At(0.3f, _rankAnimImage.Object.ScaleTo(1.4f, 0.3f))
            .At(0.3f, _rankAnimImage.FadeTo(0.6f, 0.1f))
            .At(0.6f, _rankAnimImage.FadeTo(0, 0.2f))
            .OnDone(() => _rankAnimImage.Object.Scale = Vector3.One);
        _isFirst = rank == 0;
        if (_isFirst)
            StartKiraEffect();
        else
            StopKiraEffect();
    }

    void FlashCopy(Sprite sprite)
    {
        _rankAnimImage.Sprite = sprite;
        _rankAnimImage.Object.Scale = Vector3.One;
        _rankAnimImage.Alpha = 0.2f;
    }

    public void OnChangeIsNearLowerHuntScore(bool isNear)
    {
        _isNearLower = isNear;
        ShowMarks();
    }

    public void OnChangeIsNearUpperHuntScore(bool isNear)
    {
        _isNearUpper = isNear;
        ShowMarks();
    }

    void ShowMarks()
    {
        if (!_isVisible)
            return;
        _pinchImage.Enabled = _isNearLower;
        _chanceImage.Enabled = _isNearUpper;
    }

    /// <summary>Hidden once, it stays so: nobody knows who wins before the end.</summary>
    public void OnChangeIsVisible(bool isVisible)
    {
        _isVisible = isVisible;
        if (isVisible)
            return;
        _rankAnim?.Finish();
        foreach (var image in (Image[])[_rankImage, _pinchImage, _chanceImage])
            if (image.Enabled)
                image.FadeTo(0, FADE_DURATION, Ease.OutSine).OnDone(() => image.Enabled = false);
        StopKiraEffect();
    }

    // ---- the gleam over a first place

    public void StartKiraEffect()
    {
        if (_kiraAnim is { IsRunning: true })
            return;
        _kiraImage.Object.SetAnchoredPosX(-KIRA_X);
        _kiraAnim = new Sequence().For(_kiraImage).Then(_kiraImage.Object.MoveXTo(KIRA_X, 0.5f)).Pause(2).Repeat();
    }

    public void StopKiraEffect()
    {
        _kiraAnim?.Stop();
        _kiraAnim = null;
        _kiraImage.Object.SetAnchoredPosX(-KIRA_X);
    }
}
