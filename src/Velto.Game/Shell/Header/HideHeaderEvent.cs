namespace Velto;

/// <summary>Hides or shows the header.</summary>
public class HideHeaderEvent
{
    public bool IsHide;
}
