namespace Velto;

/// <summary>A name before and after an evolution.</summary>
public class DiffNameContainer : Component
{
    [Scene]
    Label _beforeName,
        _afterName;

    public void SetName(string before, string after)
    {
        _beforeName.Text = before;
        _afterName.Text = after;
        _afterName.Color = VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR;
    }
}
