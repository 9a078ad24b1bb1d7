namespace Velto;

public partial class MainButton : Component
{
    public enum ButtonType { ORANGE, GRAY, RED }
}
