namespace Velto;

/// <summary>A row of tabs over pages that slide sideways, by a tap or a flick.</summary>
public class GuildTabView : GuildSubContentBase
{
    [Scene]
    SceneObject _tabContainer;

    [Scene]
    HorizontalSlider _slider;

    [Scene(Optional = true)]
    VeltoFlick? _flick;

    readonly Dictionary<int, GuildSubContentBase> _slideContentDictionary = [];
    VeltoTab? _tab;
    IGuildTabDelegate? _target;

    public int CurrentIndex { get; private set; }

    public void Setup(List<GuildTabData>? tabDataList, IGuildTabDelegate? target)
    {
        if (tabDataList is not { Count: > 0 })
            return;
        _target = target;
        var tabs = new List<VeltoTabData>();
        for (var i = 0; i < tabDataList.Count; i++)
        {
            if (tabDataList[i] is not { view: { } page } tab)
                continue;
            var index = i;
            tabs.Add(new(tab.name, () => ChangeTab(index, null)));
            if (i != CurrentIndex)
                _slider.SetSlideContentOutOfDisplay(page.Object, isLeftSide: false);
            _slideContentDictionary[i] = page;
        }
        _tab = CommonUIFactory.Instance.CreateTab(
            tabs,
            _tabContainer,
            VeltoTab.TabWidth.WIDTH_1080,
            VeltoTab.TabHeight.HEIGHT_110,
            VeltoTab.TabFontSize.FONTSIZE_NORMAL
        );
        _tab.Object.Position = default;
        _tab.SetSelected(CurrentIndex);
        _flick?.onFlick += OnFlick;
    }

    public override void Show() => _tab.Live?.UpdateSelected(CurrentIndex);

    public void ChangeTab(int index, Action<int>? onComplete) => Run(Change(index, onComplete));

    public void UpdateNotiCount(int index, int notiCount) => _tab.Live?.UpdateNotiNumber(index, notiCount);

    public void OnFlick(VeltoFlick.FlickDirection direction) => Flick(direction);

    public void Flick(VeltoFlick.FlickDirection direction) =>
        ChangeTab(
            direction switch
            {
                VeltoFlick.FlickDirection.Right => Math.Min(CurrentIndex + 1, _slideContentDictionary.Count - 1),
                VeltoFlick.FlickDirection.Left => Math.Max(CurrentIndex - 1, 0),
                _ => CurrentIndex,
            },
            null
        );

    async Routine Change(int index, Action<int>? onComplete)
    {
        if (_slider.IsMoving || index == CurrentIndex || index >= _slideContentDictionary.Count)
            return;
        var isToLeft = CurrentIndex < index;
        var current = _slideContentDictionary[CurrentIndex];
        var next = _slideContentDictionary[index];
        CurrentIndex = index;
        _tab.Live?.UpdateSelected(index);
        _target?.OnChangeTabStart(index, next);
        await _slider.ChangeSlideContent(
            current.Object,
            next.Object,
            isToLeft,
            () =>
            {
                _target?.OnChangeTabEnd(index, next);
                onComplete?.Invoke(index);
            }
        );
    }
}
