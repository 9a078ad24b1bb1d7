namespace Velto;

/// <summary>Pages of buttons, turned by a flick.</summary>
public abstract class SelectUIBase : Component
{
    const float _slideWidth = 2000;

    [Scene]
    VeltoDots _dots;

    [Scene]
    VeltoFlick _flick;

    [Scene]
    HorizontalSlider _slider;

    [Scene]
    SceneObject _container;

    readonly List<SceneObject> _panels = [];
    int _currentPage,
        _maxPage;
    protected IChatAction? _action;

    protected override void OnWake() => _flick.onFlick += OnFlick;

    public virtual void Setup(IChatAction action) => _action = action;

    /// <summary>Shows the items of a page, on a new one where there is none yet.</summary>
    protected abstract SceneObject FillPage(SceneObject? page, SceneObject container, int index);

    protected void UpdatePages(int itemCount, int buttonsPerPage)
    {
        _maxPage = (itemCount + buttonsPerPage - 1) / buttonsPerPage;
        // The list may have become shorter.
        _currentPage = Math.Clamp(_currentPage, 0, Math.Max(0, _maxPage - 1));
        foreach (var surplus in _panels.Skip(_maxPage).ToArray())
        {
            _panels.Remove(surplus);
            surplus.Destroy();
        }
        for (var page = 0; page < _maxPage; page++)
        {
            var panel = FillPage(_panels.GetSafeValue(page), _container, page);
            if (page == _panels.Count)
                _panels.Add(panel);
            panel.Active = page == _currentPage;
            panel.Offset = panel.Offset with { X = 0 };
            if (page != _currentPage)
                _slider.SetSlideContentOutOfDisplay(panel, isLeftSide: false);
        }
        _dots.Reset();
        if (_maxPage > 1)
            _dots.Setup(_maxPage);
        _dots.SwitchDot(_currentPage + 1);
    }

    protected List<T> GetPageing<T>(List<T> all, int page, int buttonsPerPage)
    {
        if (page >= 0 && page < _maxPage)
            return all.Slice(page * buttonsPerPage, Math.Min(buttonsPerPage, all.Count - page * buttonsPerPage));
        Log.Error("GetPageingPhraseData page error");
        return [];
    }

    public void OnFlick(VeltoFlick.FlickDirection direction)
    {
        if (direction is VeltoFlick.FlickDirection.Up or VeltoFlick.FlickDirection.Down)
            return;
        var isRight = direction == VeltoFlick.FlickDirection.Right;
        var target = _currentPage + (isRight ? 1 : -1);
        if (_slider.IsMoving || target < 0 || target >= _panels.Count)
            return;
        Run(_slider.ChangeSlideContent(_panels[_currentPage], _panels[target], _slideWidth, isRight, () => Arrive(target), isMute: false));
    }

    void Arrive(int page)
    {
        _currentPage = page;
        _dots.SwitchDot(page + 1);
    }
}
