namespace Velto;

/// <summary>The large picture of a page. It falls into place and shrinks away.</summary>
public class GachaFeatureImage : Component
{
    [Scene]
    VeltoRawImage _image;

    public float _startScale = 1.5f,
        _hideScale = 1.1f,
        _scaleDownDuration = 0.3f;
    public Ease _showEasing = Ease.OutQuint;

    bool _isWanted;

    public void Setup(string id, Action? onLoadComplete)
    {
        _isWanted = true;
        Object.Active = true;
        _image.Object.Alpha = 0;
        _image.SetShowDur(0);
        _image.UpdateImage(
            ABInfoResolver.GetGachaFeatureImageInfo(id),
            (_, isLoaded) =>
            {
                // The player may have left its page while it was on its way.
                if (!isLoaded || IsDestroyed || !_isWanted)
                    return;
                Show();
                onLoadComplete?.Invoke();
            }
        );
    }

    public void Show()
    {
        StopTweens();
        Object.Active = true;
        _image.Object.Alpha = 0;
        Object.Scale = new(_startScale);
        _image.Object.FadeTo(1, _scaleDownDuration, Ease.Linear);
        Object.ScaleTo(1, _scaleDownDuration, _showEasing);
    }

    public void Hide(float duration)
    {
        _isWanted = false;
        StopTweens();
        if (duration <= 0)
        {
            Object.Active = false;
            return;
        }
        _image.Object.FadeTo(0, duration, Ease.Linear);
        Object.ScaleTo(_hideScale, duration, _showEasing).OnDone(() => Object.Active = false);
    }

    void StopTweens()
    {
        Tween.Stop(_image.Object);
        Tween.Stop(Object);
    }
}
