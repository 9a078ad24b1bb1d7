namespace Velto;

public class ToggleButtonData
{
    public string buttonType = "";
}
