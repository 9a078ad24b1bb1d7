namespace Velto;

/// <summary>Base of all popups' looks. By itself it opens and closes without a motion.</summary>
public class PopupView : PopupViewBase
{
    /// <summary>The answer to the popup below has led here. Who cancels may answer anew.</summary>
    public bool FollowsAnswer;

    public virtual async Routine Show() { }

    public virtual async Routine Hide() { }
}
