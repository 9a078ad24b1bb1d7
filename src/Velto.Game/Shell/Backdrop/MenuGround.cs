namespace Velto;

/// <summary>What lies behind the pages of the menus: the garden of the branch, far out of focus and through dark glass.</summary>
public class MenuGround : Component
{
    static readonly Color Light = Color.Parse("#154758"),
        Dark = Color.Parse("#04131B");

    [Scene]
    Image _image;
    IAssetRequestOp? _request;
    Texture? _soft;

    protected override void OnFirstFrame() => Run(Load());

    async Routine Load()
    {
        var name = ABInfoResolver.GetHomeBackground(VeltoConfig.HOME_BACKGROUND_ASSET).assetBundleName;
        _request = VeltoAssetManager.Instance.LoadAsset(name, null, Object);
        await Wait.Until(() => _request.IsDone);
        if (_request.GetAsset<Texture>() is { } picture)
        {
            _soft = await SoftPicture.Make(picture, Object, 4, 3);
            _image.Sprite = _soft;
            _image.Color = Light;
            _image.Look = Look.Duotone(Dark);
        }
        _request.UnloadAsset();
    }

    protected override void OnDestroyed() => _soft?.Destroy();
}
