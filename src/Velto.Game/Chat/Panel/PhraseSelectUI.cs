namespace Velto;

/// <summary>The player's phrases, six on a page.</summary>
public class PhraseSelectUI : Component
{
    const float _slideWidth = 2000;

    [Scene]
    VeltoDots _dots;

    [Scene]
    Template<PhraseSelectPanel> _panelTemplate;

    [Scene]
    VeltoFlick _flick;

    [Scene]
    HorizontalSlider _slider;

    [Scene]
    SceneObject _container;

    [Scene(Optional = true)]
    VeltoButtonBase? _groupButton;
    readonly List<PhraseSelectPanel> _panels = [];
    List<IUserPhraseData> _data = [];
    PhraseSelectPanel? _current;
    bool _isProcessing;
    int _currentPage,
        _maxPage;
    IChatAction? _action;
    IControllerPanelAction? _panelAction;

    protected override void OnWake() => _groupButton.Live?.OnClickHandler = () => _panelAction?.OnOpenGroupPanel();

    /// <param name="panelAction">None where there is no other panel.</param>
    public void Setup(IChatAction action, IControllerPanelAction? panelAction)
    {
        _action = action;
        _panelAction = panelAction;
        _flick.onFlick -= OnFlick;
        _flick.onFlick += OnFlick;
    }

    public void SetActiveGroupInviteButton(bool isActive) => _groupButton.Live?.Object.Active = isActive;

    public void UpdatePhraseData(List<IUserPhraseData> data)
    {
        _data = [.. data.OrderBy(static phrase => int.TryParse(phrase.PhraseId, out var number) ? number : int.MaxValue)];
        _maxPage = (_data.Count + PhraseSelectPanel.BUTTON_LENGTH - 1) / PhraseSelectPanel.BUTTON_LENGTH;
        if (_maxPage == 0)
            return;
        _dots.Setup(_maxPage);
        _dots.SwitchDot(_currentPage + 1);
        for (var page = 0; page < _maxPage; page++)
        {
            if (page == _panels.Count)
                _panels.Add(MakePanel());
            _panels[page].UpdateData(GetPageingPhraseData(_data, page));
            if (page != _currentPage)
                _slider.SetSlideContentOutOfDisplay(_panels[page].Object, isLeftSide: false);
        }
        _current = _panels[_currentPage];
    }

    PhraseSelectPanel MakePanel()
    {
        var panel = _panelTemplate.Create(_container);
        panel.Setup(_action);
        return panel;
    }

    public List<IUserPhraseData> GetPageingPhraseData(List<IUserPhraseData> list, int page)
    {
        if (page >= 0 && page < _maxPage)
            return [.. list.Skip(page * PhraseSelectPanel.BUTTON_LENGTH).Take(PhraseSelectPanel.BUTTON_LENGTH)];
        Log.Error("GetPageingPhraseData page error");
        return [];
    }

    public void OnFlick(VeltoFlick.FlickDirection direction)
    {
        var isNext = direction == VeltoFlick.FlickDirection.Right;
        var page = _currentPage + (isNext ? 1 : -1);
        if (_isProcessing || _current == null || page < 0 || page >= _maxPage)
            return;
        _isProcessing = true;
        Run(_slider.ChangeSlideContent(_current.Object, _panels[page].Object, _slideWidth, isNext, () => Arrive(page), isMute: false));
    }

    void Arrive(int page)
    {
        _current = _panels[page];
        _currentPage = page;
        _dots.SwitchDot(page + 1);
        _isProcessing = false;
    }
}
