namespace Velto;

/// <summary>The place behind the home screen, out of focus: where the player's last story began, or the garden of the branch.</summary>
public class HomeBG : Component
{
    const string SheetLayer = "Home background";
    const int Edge = 512; // what is soft needs no more
    const float Seconds = 0.25f,
        FAR_SCALE = 1.34f,
        REST_SCALE = 1.3f;

    [Scene]
    VeltoRawImage _image;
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
                    callback.SafeInvoke();
            }
        );
    }

    // Once, and not in each frame.
    async Routine Soften(Action? callback)
    {
        var picture = _image.Thumbnail;
        picture.Color = Color.Black;
        var sheet = new SceneObject(SheetLayer, Object) { Layer = SheetLayer, Size = Screen.Size };
        sheet.Add<Image>().Sprite = picture.Sprite;
        var camera = sheet.Add<Camera>();
        camera.Enabled = false; // for one picture, never for the screen
        camera.Layers.Add(SheetLayer);
        await Wait.EndOfFrame;
        _renderTexture = Texture.Canvas(Edge, Edge);
        camera.DrawInto(_renderTexture);
        _renderTexture.Blur(1);
        sheet.Destroy();
        _image.SetTexture(_renderTexture);
        callback.SafeInvoke();
    }

    public void Show()
    {
        _image.Thumbnail.ColorTo(Color.White, Seconds);
        if (_isShowFirst)
            return;
        _image.Object.Scale = new(FAR_SCALE, FAR_SCALE, 1);
        _image.Object.ScaleTo(new Vector3(REST_SCALE, REST_SCALE, 1), Seconds * 2, Ease.InOutQuad);
    }

    protected override void OnDestroyed() => _renderTexture?.Destroy();
}
