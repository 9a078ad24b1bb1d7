namespace Velto;

/// <summary>The picture behind a flat story, which drifts as the camera pans.</summary>
public class ADV3d2dBgManager : ADV3dManager<ADV3d2dBgManager>
{
    [Scene]
    Image _image;
    Texture? _bgTex2d;
    SceneObject? _cameraTarget;

    protected override void OnFirstFrame() => _cameraTarget = ADV3dCameraManager.Instance.Live?.GetCameraTargetTF();

    protected override void OnFrame()
    {
        if (_cameraTarget.Live is { } target)
            SlideBg(target.Position.X);
    }

    public void RegisterBg(Texture? tex2d)
    {
        _bgTex2d = tex2d;
        if (tex2d == null)
            Log.Error(ADV3dLogUtil.Invalid("nullのTexture2dをRegisterBgしています"));
    }

    public void ChangeBg()
    {
        if (_bgTex2d == null)
        {
            Log.Error(ADV3dLogUtil.Invalid("_bgTex2dがnullです"));
            return;
        }
        _image.Sprite = _bgTex2d;
        SetActiveBg(true);
    }

    public void SetActiveBg(bool flg)
    {
        _image.Enabled = flg;
        _image.Color = flg ? Color.White : Color.Black;
    }

    public void SlideBg(float v)
    {
        var share = ADV3dDefine.BG2D_MOVE_X_RATIO * v;
        _image.Object.Position = _image.Object.Position with { X = -share * Screen.Size.X };
        _image.Scroll = new(-share, 0);
    }
}
