namespace Velto;

[Spare]
public class ToggleButtonData
{
    public string buttonType = "";
}
