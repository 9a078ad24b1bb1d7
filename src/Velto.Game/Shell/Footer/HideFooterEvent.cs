namespace Velto;

/// <summary>Hides or shows the footer.</summary>
public class HideFooterEvent
{
    public bool IsHide;
}
