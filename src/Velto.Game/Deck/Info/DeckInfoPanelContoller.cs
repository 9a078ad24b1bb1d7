namespace Velto;

/// <summary>Shows one party at a time; two panels take turns in sliding in.</summary>
public class DeckInfoPanelContoller : CommonUIBase
{
    [Scene]
    DeckInfoPanel _deckInfoPanel1,
        _deckInfoPanel2;

    [Scene]
    HorizontalSlider _deckSlider;

    [Scene]
    TotalPowerLabel _totalPowerLabel;

    [Scene]
    VeltoButtonBase _leftArrow,
        _rightArrow;

    [Scene]
    VeltoDots _dots;

    [Scene]
    VeltoFlick _flick;

    DeckInfoPanel? _currentInfoPanel,
        _nextInfoPanel;
    IDeckInfoPanelAction? _action;

    Label _totalPowerText => _totalPowerLabel.ValueText;

    /// <summary>Nobody while a slide runs.</summary>
    IDeckInfoPanelAction? Listener => _deckSlider.IsMoving ? null : _action;

    protected override void OnWake()
    {
        _flick.onFlick += direction => Listener?.OnFlick(direction);
        _leftArrow.OnClickHandler = () => Listener?.OnSlide(false);
        _rightArrow.OnClickHandler = () => Listener?.OnSlide(true);
    }

    public void Setup(IDeckInfoPanelAction action, Attribute advantageousAttribute, bool isXBoostTime)
    {
        _action = action;
        _deckInfoPanel1.Setup(action, advantageousAttribute, isXBoostTime);
        _deckInfoPanel2.Setup(action, advantageousAttribute, isXBoostTime);
        _currentInfoPanel = _deckInfoPanel1;
        _nextInfoPanel = _deckInfoPanel2;
        _deckSlider.SetSlideContentOutOfDisplay(_nextInfoPanel.Object, isLeftSide: false);
        _dots.Setup(VeltoCommonSetting.deck.DECK_MAX_COUNT);
        if (isXBoostTime)
            DeckInfoCell.ShowAsBoosted(_totalPowerText);
    }

    public void SlideDeck(bool toRight)
    {
        if (_deckSlider.IsMoving)
            return;
        _action?.PreSlide(toRight);
        Run(
            _deckSlider.ChangeSlideContent(
                _currentInfoPanel?.Object,
                _nextInfoPanel!.Object,
                Object.Size.X,
                toRight,
                Arrived,
                isMute: false
            )
        );

        void Arrived()
        {
            (_currentInfoPanel, _nextInfoPanel) = (_nextInfoPanel, _currentInfoPanel);
            _action?.AfterSlide(toRight);
        }
    }

    public void UpdateCurrentPanelData(IUserDeckData? data) => _currentInfoPanel?.UpdateData(data);

    public void UpdateNextPanelData(IUserDeckData? data) => _nextInfoPanel?.UpdateData(data);

    /// <summary>Counted from 1.</summary>
    public void UpdateDot(int num) => _dots.SwitchDot(num);

    public void UpdateTotalPower(int totalPower) => _totalPowerLabel.UpdateValue(totalPower);
}
