namespace Velto;

/// <summary>Lies on what covers a page of the result and has no use for a tap itself: the tap turns the page as one beside it does.</summary>
public class ScreenTap : Component, IClick
{
    public void OnPointerClick(PointerEvent e) => Object.GetAbove<InGameResult>()?.OnScreenTap();
}
