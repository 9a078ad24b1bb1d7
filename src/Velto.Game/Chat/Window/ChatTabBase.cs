namespace Velto;

/// <summary>The page of a tab of the chat.</summary>
public class ChatTabBase : Component
{
    [Scene]
    VeltoFlick _flick;

    public ChatTabType tabType;

    public SceneObject rectTransform => Object;
    public SceneObject Id => Object;
    public UIAnchor? Anchor => Object.Get<UIAnchor>();

    public virtual async Routine BeforeSlideIn() => await Wait.Frame;

    public virtual void AfterSlideIn() { }

    public virtual async Routine BeforeSlideOut() => await Wait.Frame;

    public virtual void AfterSlideOut() { }

    public virtual void SetScrollSize(int cellCount) { }

    /// <summary>Also from its lists, which take the strokes that begin on them.</summary>
    public void SetupFlickAction(Action<VeltoFlick.FlickDirection>? onFlick)
    {
        _flick.onFlick += direction => onFlick?.Invoke(direction);
        foreach (var list in Object.AllBelow<VeltoVerticalListBase>(inactive: true))
            list.SetEvent(direction => onFlick?.Invoke(direction));
    }
}
