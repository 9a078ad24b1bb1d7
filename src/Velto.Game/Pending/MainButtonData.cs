namespace Velto;

public partial class MainButtonData(MainButton.ButtonType type, string label, Action? onClick)
{
    public MainButton.ButtonType type = type;
    public string label = label;
    public Action? onClick = onClick;
}
