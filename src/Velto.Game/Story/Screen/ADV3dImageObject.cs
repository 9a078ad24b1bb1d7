namespace Velto;

/// <summary>A picture that a story holds up before its scene; a small one lies on a card.</summary>
public class ADV3dImageObject : VeltoRawImage
{
    [Scene]
    Image _bg,
        _imageObjectBg;

    protected override void OnWake()
    {
        base.OnWake();
        _bg.Object.Index = 0;
        _imageObjectBg.Object.Index = 1;
        _bg.Enabled = _imageObjectBg.Enabled = false;
    }

    public void Show(string id, float duration, ImageCommandSize size, Color bgColor, Vector3 offset, Action? onComplete)
    {
        KillTween();
        Tween.Stop(_thumbnail);
        _imageObjectBg.Object.Offset = _thumbnail.Object.Offset = new(offset.X, offset.Y);
        _thumbnail.Object.Size = ADV3dUtil.ResolveImageSizeVec(size);
        _thumbnail.Color = Color.White;
        SetShowDur(duration);
        UpdateImage(id + ".dat", null);
        _bg.Enabled = true;
        _imageObjectBg.Enabled = size == ImageCommandSize.SIZE_512_512;
        if (duration <= 0)
        {
            _bg.Color = bgColor;
            _imageObjectBg.Color = Color.White;
            onComplete?.Invoke();
            return;
        }
        _bg.Color = bgColor with { A = 0 };
        _imageObjectBg.Color = Color.Clear;
        _bg.ColorTo(bgColor, duration, Ease.OutSine);
        _imageObjectBg.ColorTo(Color.White, duration, Ease.OutSine).OnDone(() => onComplete?.Invoke());
    }

    public void Hide(float duration, Action? onComplete)
    {
        KillTween();
        Tween.Stop(_thumbnail);
        ShowIndicator(false);
        ShowFailIndicator(false);
        if (duration <= 0)
        {
            PutAway();
            return;
        }
        _bg.ColorTo(default, duration, Ease.OutSine);
        _thumbnail.ColorTo(Color.Clear, duration, Ease.OutSine);
        _imageObjectBg.ColorTo(Color.Clear, duration, Ease.OutSine).OnDone(PutAway);

        void PutAway()
        {
            onComplete?.Invoke();
            _imageObjectBg.Enabled = _bg.Enabled = _thumbnail.Enabled = false;
            CancelLoading();
        }
    }

    public void KillTween()
    {
        Tween.Stop(_bg);
        Tween.Stop(_imageObjectBg);
    }
}
