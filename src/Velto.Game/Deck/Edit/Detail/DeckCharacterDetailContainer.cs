namespace Velto;

/// <summary>The character of the chosen chair. When another chair is chosen, by a flick too, one slides out and the other in.</summary>
public class DeckCharacterDetailContainer : Component, IActiveSkillIconCellDelegate
{
    static readonly Vector3 DESCRIPTION_POSITION = new(174, -59, 0);

    [Scene]
    Template<DeckCharacterInformationView> _infomationViewTemplate;

    [Scene]
    HorizontalSlider _horizontalSlider;

    [Scene]
    VeltoFlick _veltoFlick;

    [Scene]
    SceneObject _viewsContainer,
        _descriptionAnchor;

    IDeckEditDelegate _deckEditDelegate = null!;
    DeckCharacterInformationView _currentInfomationView = null!,
        _nextInfomationView = null!;
    ActiveSkillDescriptionPopup _activeSkillDescriptionPopup = null!;
    int _nowSlotIndex;
    VeltoFlick.FlickDirection? _flickDirection;
    IUserDeckCharacterEditData? _waitingData;

    /// <summary>False during a slide, and while a model or a weapon loads.</summary>
    public bool IsEnableCharacterSwitch { get; private set; } = true;

    public void Setup(IDeckEditDelegate deckEditDelegate)
    {
        IsEnableCharacterSwitch = false;
        _deckEditDelegate = deckEditDelegate;
        _nowSlotIndex = deckEditDelegate.GetCurrentSlot();
        _activeSkillDescriptionPopup = CommonUIFactory.Instance.CreateActiveSkillDescriptionPopup(_descriptionAnchor, DESCRIPTION_POSITION);
        _currentInfomationView = CreateView();
        _nextInfomationView = CreateView();
        _nextInfomationView.SetEmpty();
        _nextInfomationView.SetActive(false);
        _horizontalSlider.SetSlideContentOutOfDisplay(_nextInfomationView.Object, isLeftSide: false);
        _veltoFlick.onFlick += direction =>
        {
            if (IsEnableCharacterSwitch)
                SlideContent(direction);
        };
        var character = deckEditDelegate.GetCurrentCharacterData();
        _currentInfomationView.UpdateData(character, deckData: null);
        _currentInfomationView.UpdateModel(character, Release);
    }

    DeckCharacterInformationView CreateView()
    {
        var view = _infomationViewTemplate.Create(_viewsContainer);
        view.Setup(this, Object.GetOrAdd<CharacterModelCache>());
        return view;
    }

    /// <summary>What comes during a slide or a load is shown after it.</summary>
    public void UpdateData(IUserDeckCharacterEditData? data)
    {
        if (!IsEnableCharacterSwitch)
        {
            _waitingData = data;
            return;
        }
        IsEnableCharacterSwitch = false;
        if (_nowSlotIndex == _deckEditDelegate.GetCurrentSlot())
            ShowChange(data);
        else
            SlideTo(data);
    }

    // The player may have left the page while a figure or a weapon was on its way.
    void Release()
    {
        IsEnableCharacterSwitch = true;
        if (IsDestroyed || _waitingData is not { } data)
            return;
        _waitingData = null;
        UpdateData(data);
    }

    void ShowChange(IUserDeckCharacterEditData? data)
    {
        _currentInfomationView.UpdateData(data, _deckEditDelegate.GetCurrentDeckData());
        switch (_deckEditDelegate.GetDeckType())
        {
            case DeckType.CharactorEdit:
                _currentInfomationView.UpdateModel(data, Release);
                break;
            case DeckType.WeaponEdit:
                _currentInfomationView.UpdateModelWeapon(data, Release);
                break;
            default:
                Release();
                break;
        }
    }

    void SlideTo(IUserDeckCharacterEditData? data)
    {
        var slot = _deckEditDelegate.GetCurrentSlot();
        var moveToLeft = _flickDirection is { } flick ? flick == VeltoFlick.FlickDirection.Right : _nowSlotIndex < slot;
        var leaving = _currentInfomationView;
        var coming = _nextInfomationView;
        HideSkillPanel();
        Run(_horizontalSlider.ChangeSlideContent(leaving.Object, coming.Object, moveToLeft, Arrived, FadedIn, isMute: false));

        void Arrived()
        {
            _nowSlotIndex = slot;
            _flickDirection = null;
            coming.UpdateData(data, leaving.GetBoxCurrentPageNumber());
            leaving.SetEmpty();
            _currentInfomationView = coming;
            _nextInfomationView = leaving;
        }

        void FadedIn() => coming.UpdateModel(data, Release);
    }

    /// <summary>To the chair before or after this one, round the table. Where weapons and skills are changed, empty ones are left out.</summary>
    public void SlideContent(VeltoFlick.FlickDirection leftMove)
    {
        if (leftMove is not (VeltoFlick.FlickDirection.Left or VeltoFlick.FlickDirection.Right))
            return;
        var chairs = _deckEditDelegate.GetCurrentDeckData()?.CharacterList ?? [];
        var step = leftMove == VeltoFlick.FlickDirection.Right ? 1 : -1;
        var takesEmpty = _deckEditDelegate.GetDeckType() == DeckType.CharactorEdit;
        for (var distance = 1; distance < chairs.Length; distance++)
        {
            var slot = (_deckEditDelegate.GetCurrentSlot() + step * distance + chairs.Length) % chairs.Length;
            if (!takesEmpty && chairs[slot] is not { CharacterId.Length: > 0 })
                continue;
            _flickDirection = leftMove;
            _deckEditDelegate.SetCurrentSlot(slot);
            return;
        }
    }

    public void ShowSkillPanel(IUserDeckActiveSkillSetData skillSetData)
    {
        _activeSkillDescriptionPopup.UpdateData(skillSetData);
        _activeSkillDescriptionPopup.Show();
    }

    public void HideSkillPanel() => _activeSkillDescriptionPopup.Hide();
}
