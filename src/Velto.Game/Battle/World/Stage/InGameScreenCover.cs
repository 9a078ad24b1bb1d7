namespace Velto;

/// <summary>A colour over the whole battle that fades in, stays and fades out.</summary>
public class InGameScreenCover : InGameViewModuleBase
{
    [Scene]
    Image _allCoverImage;

    protected override void OnWake() => _allCoverImage.Enabled = false;

    /// <param name="outTime">Below 0 it doesn't fade out: it goes when it has faded in, and stays when it came at once.</param>
    public void CoverDisplay(Color color, float startTime, float stayTime, float outTime, Action? onComplete)
    {
        var clear = color with { A = 0 };
        Tween.Stop(_allCoverImage);
        _allCoverImage.Enabled = true;
        _allCoverImage.Color = startTime > 0 ? clear : color;
        var last = startTime > 0 ? _allCoverImage.ColorTo(color, startTime, Ease.OutSine) : null;
        if (outTime >= 0)
            last = _allCoverImage.ColorTo(clear, outTime, Ease.OutSine).Delay(startTime + stayTime);
        last?.OnDone(() =>
        {
            _allCoverImage.Enabled = false;
            onComplete?.Invoke();
        });
    }
}
