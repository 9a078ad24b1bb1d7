namespace Velto;

/// <summary>A caption with the icon of its currency, or a picture of its own.</summary>
public class LabelCaption : Component
{
    [Scene]
    Label _label;

    [Scene]
    Image _icon;

    [Scene]
    VeltoRawImage _abImage;

    public void Setup(string label, LabelType labelType, LoadAssetBundleInfo? abInfo)
    {
        var icons = IconReference.Default;
        _label.Text = label;
        _icon.Sprite = labelType switch
        {
            LabelType.GOLD => icons.GetGold(),
            LabelType.STONE => icons.GetStone(),
            _ => null,
        };
        _icon.Enabled = labelType is LabelType.GOLD or LabelType.STONE;
        _abImage.Object.Active = labelType == LabelType.AB;
        if (labelType == LabelType.AB)
            _abImage.UpdateImage(abInfo, null);
        if (labelType == LabelType.TICKET)
            return;
        var hasIcon = labelType != LabelType.NONE;
        _label.Align = hasIcon ? Alignment.Left : Alignment.Centre;
        _label.Object.Offset = new(hasIcon ? 26 : 0, 0);
    }
}
