namespace Velto;

/// <summary>Base of the pages of friends.</summary>
public class FriendSlideContentView : Component
{
    FriendTabType _tabType;

    public FriendTabType TabType => _tabType;

    public virtual void SetSlideFlickDelegate(ISlideFlickDelegate target)
    {
        if (Object.Get<VeltoFlick>() is { } flick)
            flick.onFlick += direction => target.OnFlick(_tabType, direction);
    }
}
