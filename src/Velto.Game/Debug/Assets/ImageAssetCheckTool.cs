namespace Velto.Tools;

/// <summary>A scene for developers that shows the picture of any bundle in its own size.</summary>
public class ImageAssetCheckTool : SceneRoot
{
    [Scene]
    VeltoRawImage _veltoRawImage;

    [Scene]
    TextInput _assetField;

    [Scene]
    Label _consoleTxt;

    [Scene]
    VeltoButtonBase _showButton;

    protected override void OnWake() => _showButton.OnClickHandler = OnAssetIdEnterd;

    public void OnAssetIdEnterd()
    {
        _veltoRawImage.ResetImage();
        if (_assetField.Text.IsNullOrEmpty())
        {
            _consoleTxt.Text = "AssetIdがnullです";
            return;
        }
        _veltoRawImage.UpdateImage(
            _assetField.Text,
            (name, isLoaded) =>
            {
                if (isLoaded)
                    _veltoRawImage.SetNativeSize();
                _consoleTxt.Text = isLoaded ? name + "をロードしました" : "アセットをロードできませんでした";
            }
        );
    }
}
