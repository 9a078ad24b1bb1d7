namespace Velto;

/// <summary>A small node that tells how much of a parameter is gained.</summary>
public class SkillTreeUINode : Component
{
    [Scene]
    Image _glow,
        _icon;

    [Scene]
    Label _pointText,
        _labelText;

    public void SetGlowColor(Color color) => _glow.Color = color;

    public void SetPointText(string text) => _pointText.Text = text;

    public void SetLabelText(string text) => _labelText.Text = text;
}
