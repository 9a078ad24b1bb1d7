namespace Velto;

public partial class MainButton : VeltoButtonBase
{
    public enum ButtonType { ORANGE, GRAY, RED }

    [Scene] Label _text;

    public void Setup(ButtonType type) { }
    public void SetLabel(string? label) => _text.Text = label ?? "";
}
