namespace Velto;

/// <summary>Base of values with a caption.</summary>
public abstract class LabeledNumberBase : CommonUIBase
{
    [Scene]
    protected LabelCaption _caption;

    public void SetLabel(string labelText, LabelType type, LoadAssetBundleInfo? abInfo) => _caption.Setup(labelText, type, abInfo);
}
