namespace Velto;

/// <summary>Base of all popups' looks. By itself it opens and closes without a motion.</summary>
public class PopupView : PopupViewBase
{
    public virtual async Routine Show() { }

    public virtual async Routine Hide() { }
}
