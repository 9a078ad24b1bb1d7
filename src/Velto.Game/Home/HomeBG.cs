namespace Velto;

/// <summary>The place behind the home screen: where the player's last story began, or the garden of the branch.</summary>
/// <remarks>A stage is photographed once: a still picture costs nothing while the player reads and taps.</remarks>
public class HomeBG : Component
{
    const string Stage = "stage_battle_001_M00",
        StageLayer = "Home stage";
    const float FieldOfView = 42,
        Seconds = 0.25f,
        FAR_SCALE = 1.34f,
        REST_SCALE = 1.3f;

    // The greetings of the day are read over it.
    static readonly Color BeforeSunrise = Color.Parse("#5A6C8C");
    static readonly Vector3 Eye = new(0, 2.1f, 7.6f),
        At = new(0, 2.5f, 0);

    [Scene]
    VeltoRawImage _image;
    Texture? _renderTexture;
    bool _isShowFirst;

    public void Setup(bool isShowFirst, LoadAssetBundleInfo info, Action? callback)
    {
        _isShowFirst = isShowFirst;
        _image.SetShowImmediate();
        _image.Thumbnail.Color = isShowFirst ? BeforeSunrise : Color.Black;
        if (VeltoAssetManager.Instance.GetAllAssetBundleNameList().Contains(info.assetBundleName.ToLowerInvariant()))
            _image.UpdateImage(info, (_, _) => callback.SafeInvoke());
        else
            Run(Photograph(callback));
    }

    async Routine Photograph(Action? callback)
    {
        var request = VeltoAssetManager.Instance.LoadAsset(ABInfoResolver.GetStageInfo(Stage)!.assetBundleName, null, Object);
        await Wait.Until(() => request.IsDone);
        if (request.GetAsset<Template>() is { } template)
        {
            var set = new SceneObject(StageLayer, Object) { Layer = StageLayer };
            template.Create(set);
            var camera = new SceneObject("Eye", set) { Position = Eye }.Add<Camera>();
            camera.Object.LookAt(set.ToWorld(At));
            camera.Enabled = false; // for one picture, never for the screen
            camera.FieldOfView = FieldOfView;
            camera.Layers.Add(StageLayer);
            await Wait.EndOfFrame;
            _renderTexture = Texture.Canvas((int)Screen.Size.X, (int)Screen.Size.Y);
            camera.DrawInto(_renderTexture);
            _renderTexture.Blur(1);
            set.Destroy();
            _image.SetTexture(_renderTexture);
        }
        request.UnloadAsset();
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
