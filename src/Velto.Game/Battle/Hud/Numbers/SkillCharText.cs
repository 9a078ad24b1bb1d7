namespace Velto;

/// <summary>One letter of a skill's name.</summary>
[Spare]
public class SkillCharText : Component
{
    [Scene]
    Label _text;

    [Scene]
    Gradient _gradient;

    public string SetText
    {
        get => _text.Text;
        set => _text.Text = value;
    }

    public float PreferredWidth => _text.TextSize.X;
    public float PreferredHeight => _text.TextSize.Y;

    public void SetActiveText(bool flg) => _text.Enabled = flg;

    /// <summary>Names have the same colours for all attributes.</summary>
    public void SetAttribute(Attribute attr) { }
}
