namespace Velto;

/// <summary>One page of a content. It waits beside the screen until its owner moves it in.</summary>
public class SubContentView : SubContentViewBase
{
    UIAnchor? _anchor;

    public UIAnchor Anchor => _anchor.Live ?? (_anchor = Object.GetOrAdd<UIAnchor>());
    public ContentView? ContentBase { get; set; }

    protected override void InitializeViewModel()
    {
        base.InitializeViewModel();
        Anchor.Ratio = new(-1, 0);
    }

    public virtual async Routine OnLoadSubContent() => await Wait.Frame;

    public virtual async Routine OnEnableSubContent() => await Wait.Frame;

    public virtual void OnDisableSubContent() { }

    public virtual void OnDisableCompleteSubContent() { }
}
