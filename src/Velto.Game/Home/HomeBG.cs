namespace Velto;

/// <summary>The place behind the home screen, out of focus: where the player's last story began, or the garden of the branch.</summary>
public class HomeBG : Component
{
    const float Seconds = 0.25f,
        FAR_SCALE = 1.34f,
        REST_SCALE = 1.3f;

    [Scene]
    VeltoRawImage _image;

    [Scene]
    DawnSky _dawn;
    Texture? _renderTexture;
    bool _isShowFirst;

    public void Setup(bool isShowFirst, LoadAssetBundleInfo info, Action? callback)
    {
        _isShowFirst = isShowFirst;
        _image.SetShowImmediate();
        _image.UpdateImage(
            info,
            (_, isLoaded) =>
            {
                if (isLoaded)
                    Run(Soften(callback));
                else
                    callback?.Invoke();
            }
        );
    }

    async Routine Soften(Action? callback)
    {
        var picture = _image.Thumbnail;
        picture.Color = Color.Black;
        _renderTexture = await SoftPicture.Make(picture.Sprite, Object, 1);
        _image.SetTexture(_renderTexture);
        if (_isShowFirst)
        {
            _dawn.Object.Active = true;
            _image.Object.Alpha = 0;
        }
        callback?.Invoke();
    }

    public void Show()
    {
        _image.Thumbnail.ColorTo(Color.White, Seconds);
        _image.Object.FadeTo(1, Seconds, Ease.Linear).OnDone(() => _dawn.Object.Active = false);
        if (_isShowFirst)
            return;
        _image.Object.Scale = new(FAR_SCALE, FAR_SCALE, 1);
        _image.Object.ScaleTo(new Vector3(REST_SCALE, REST_SCALE, 1), Seconds * 2, Ease.InOutQuad);
    }

    protected override void OnDestroyed() => _renderTexture?.Destroy();
}
