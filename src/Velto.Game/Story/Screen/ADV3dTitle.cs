namespace Velto;

/// <summary>The title of a story, before a backdrop.</summary>
public class ADV3dTitle : VeltoRawImage
{
    const float BackdropSeconds = 0.4f;

    [Scene]
    Image _bg;
    int _showId = -1;

    protected override void OnWake()
    {
        base.OnWake();
        _bg.Object.Index = 0;
        _bg.Enabled = false;
        _bg.Alpha = 0;
    }

    /// <param name="onComplete">After that time; at once when the picture can't be had.</param>
    public void Show(string assetId, float duration, Action? onComplete)
    {
        Tween.Stop(_bg);
        _bg.Alpha = 0;
        _bg.Enabled = true;
        _bg.FadeTo(1, BackdropSeconds, Ease.OutSine);
        _thumbnail.Color = Color.White;
        SetShowDur(duration);
        _showId = DelayedCall.Execute(duration, onComplete, this);
        UpdateImage(
            assetId + ".dat",
            (bundle, isLoaded) =>
            {
                if (isLoaded)
                    return;
                Log.Error(LogUtils.ADV($"Image : {bundle} ロード失敗 or キャンセル"));
                DelayedCall.Cancel(_showId);
                onComplete?.Invoke();
            }
        );
    }

    /// <summary>Null when it takes no time.</summary>
    public Tween? Hide(float duration, Action? onComplete)
    {
        DelayedCall.Cancel(_showId);
        Tween.Stop(_bg);
        Tween.Stop(_thumbnail);
        ShowIndicator(false);
        ShowFailIndicator(false);
        if (duration > 0)
            return _thumbnail.ColorTo(Color.Clear, duration, Ease.OutSine).OnDone(FadeBackdrop);
        _bg.Enabled = _thumbnail.Enabled = false;
        onComplete?.Invoke();
        return null;

        void FadeBackdrop()
        {
            _bg.FadeTo(0, BackdropSeconds, Ease.OutSine).OnDone(() => _bg.Enabled = false);
            _thumbnail.Enabled = false;
            onComplete?.Invoke();
        }
    }
}
