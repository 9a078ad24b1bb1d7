namespace Velto;

/// <summary>The speaker's face at the corner of the balloon.</summary>
public class ADVCharaThumb : VeltoThumbnailBase
{
    [Scene]
    Image _ground;

    public ADV3dViewInfo ViewInfo { get; set; } = new();

    protected override void OnWake()
    {
        base.OnWake();
        _ground.Object.Index = 0;
        Object.Alpha = 0;
    }

    public void UpdateData(string assetId, Action<string, bool>? onComplete) =>
        UpdateImage(ABInfoResolver.GetCharaFaceupThumbInfo(assetId, 0), onComplete);

    public void Show(bool isInstant)
    {
        Tween.Stop(Object);
        if (isInstant)
        {
            Object.Alpha = 1;
            Object.Scale = Vector3.One;
            return;
        }
        Object.Scale = new(ViewInfo.ThumbScale);
        Object.FadeTo(1, ViewInfo.ShowThumbDuration, Ease.OutSine).Delay(ViewInfo.ShowThumbDelay);
        Object.ScaleTo(1, ViewInfo.ShowThumbDuration, Ease.OutSine).Delay(ViewInfo.ShowThumbDelay);
    }

    public void Hide(bool isInstant)
    {
        Tween.Stop(Object);
        if (isInstant)
            Object.Alpha = 0;
        else
            Object.FadeTo(0, ViewInfo.HideThumbDuration, Ease.OutSine);
    }
}
