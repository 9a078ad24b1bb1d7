namespace Velto;

/// <summary>Tabs with badges over pages, of which one slides in for the other at a tap or a flick. Nothing on the screen takes taps meanwhile.</summary>
public class SlidingTabs : Component
{
    [Scene]
    SceneObject _tabAnchor,
        _pages;

    [Scene]
    HorizontalSlider _horizontalSlider;

    Func<int, SceneObject> _fill = null!;
    Action<int>? _arrived;
    int _count;
    bool _isSliding;

    public SceneObject Pages => _pages;
    public VeltoTab Tab { get; private set; } = null!;

    /// <summary>While another page slides in, still that of the old one.</summary>
    public int Index { get; private set; }

    /// <param name="fill">Fills the page of a tab and returns it; it must not be the one on screen.</param>
    public void Setup(IReadOnlyList<string> labels, Func<int, SceneObject> fill, Action<int>? arrived)
    {
        _fill = fill;
        _arrived = arrived;
        _count = labels.Count;
        Tab = CommonUIFactory.Instance.CreateTab(
            [.. labels.Select((label, index) => new VeltoTabData(label, () => SlideTo(index)))],
            _tabAnchor,
            VeltoTab.TabWidth.WIDTH_1080,
            VeltoTab.TabHeight.HEIGHT_110,
            labels.Count > 3 ? VeltoTab.TabFontSize.FONTSIZE_MINI : VeltoTab.TabFontSize.FONTSIZE_NORMAL
        );
    }

    public void ListenTo(VeltoVerticalListBase list) => list.SetEvent(OnFlick);

    public void SetBadge(int index, int number) => Tab.UpdateNotiNumber(index, number);

    public void SlideTo(int index)
    {
        if (_isSliding || index == Index)
            return;
        Block(true);
        Tab.UpdateSelected(index);
        var leaving = _pages.Children.FirstOrDefault(static page => page.Active);
        var coming = _fill(index);
        Run(_horizontalSlider.ChangeSlideContent(leaving, coming, Index < index, Arrived));

        void Arrived()
        {
            Index = index;
            Block(false);
            _arrived?.Invoke(index);
        }
    }

    void Block(bool block)
    {
        _isSliding = block;
        Engine.Current.Kernel.Events.Publish(new BlockContentClickEvent { block = block, owner = this });
    }

    void OnFlick(VeltoFlick.FlickDirection direction)
    {
        // A lesson points at a cell that must stay where it is.
        if (TutorialView.Instance?.IsForceTutorial() == true)
            return;
        var next = direction switch
        {
            VeltoFlick.FlickDirection.Right => Index + 1,
            VeltoFlick.FlickDirection.Left => Index - 1,
            _ => Index,
        };
        if (next >= 0 && next < _count)
            SlideTo(next);
    }

    protected override void OnDestroyed()
    {
        if (_isSliding)
            Block(false);
    }
}
