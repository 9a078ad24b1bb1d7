namespace Velto;

/// <summary>A footer button of a popup, before it is made.</summary>
public class MainButtonData(MainButton.ButtonType type, string label, Action? onClick)
{
    public MainButton.ButtonType type = type;
    public string label = label;
    public Action? onClick = onClick;
}
