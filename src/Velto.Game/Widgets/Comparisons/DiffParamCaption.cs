namespace Velto;

/// <summary>What a pair of numbers counts, with the icon of its currency.</summary>
[Spare]
public class DiffParamCaption : Component
{
    [Scene]
    Label _label;

    [Scene]
    Image _icon;

    public void Setup(string label, DiffParamLabelType labelType)
    {
        _label.Text = label;
        _icon.Sprite = labelType switch
        {
            DiffParamLabelType.GOLD => IconReference.Default.GetGold(),
            DiffParamLabelType.STONE => IconReference.Default.GetStone(),
            _ => null,
        };
        _icon.Enabled = labelType is DiffParamLabelType.GOLD or DiffParamLabelType.STONE;
        if (labelType != DiffParamLabelType.TICKET)
            _label.Align = _icon.Enabled ? Alignment.Left : Alignment.Centre;
    }
}
