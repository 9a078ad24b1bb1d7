namespace Velto;

/// <summary>The page on which the player sets a character's skills: one tab for charge skills, one for the chain.</summary>
public class DeckEditSkillContainer : Component
{
    public enum DeckEditSkillTabType
    {
        CHARGE_SKILL,
        CHAIN_SKILL,
    }

    static CommonUIFactory Factory => CommonUIFactory.Instance;

    [Scene]
    SceneObject _tabContainer,
        _weaponButtonContainer;

    [Scene]
    HorizontalSlider _slider;

    [Scene]
    DeckEditSkillView _chargeSkillView,
        _chainSkillView;

    VeltoTab _tab = null!;
    SubButton _weaponButton = null!;
    DeckEditSkillTabType _currentTabType;

    SceneObject PageOf(DeckEditSkillTabType type) =>
        (type == DeckEditSkillTabType.CHARGE_SKILL ? _chargeSkillView : _chainSkillView).Object;

    public void Setup(IDeckEditDelegate deckEditDelegate, DeckEditSkillTabType tabType)
    {
        _currentTabType = tabType;
        _chargeSkillView.Setup(SkillType.CHARGE, deckEditDelegate, OnFlick);
        _chainSkillView.Setup(SkillType.CHAIN, deckEditDelegate, OnFlick);
        SetupTab();
        var label = I18nHelper.Get("WEAPON");
        _weaponButton = Factory.CreateSubButton(
            SubButton.ButtonType.ORANGE,
            _weaponButtonContainer,
            SubButton.ButtonWidth.WIDTH_222,
            label
        );
        SetWeaponButtonAction(() => deckEditDelegate.OnSlideContent(DeckType.WeaponEdit, false, null));
    }

    public void SetWeaponButtonAction(Action? onClick) => _weaponButton.OnClickHandler = onClick;

    void SetupTab()
    {
        var types = Enum.GetValues<DeckEditSkillTabType>();
        _tab = Factory.CreateTab(
            [.. types.Select(type => new VeltoTabData(I18nHelper.Get($"{type}"), () => ChangeTab(type)))],
            _tabContainer,
            VeltoTab.TabWidth.WIDTH_850,
            VeltoTab.TabHeight.HEIGHT_110,
            VeltoTab.TabFontSize.FONTSIZE_NORMAL
        );
        _tab.SetSelected((int)_currentTabType);
        foreach (var type in types.Where(type => type != _currentTabType))
            _slider.SetSlideContentOutOfDisplay(PageOf(type), isLeftSide: false);
    }

    public void ChangeTab(DeckEditSkillTabType type)
    {
        if (type == _currentTabType || _slider.IsMoving)
            return;
        Run(_slider.ChangeSlideContent(PageOf(_currentTabType), PageOf(type), _currentTabType < type));
        _currentTabType = type;
        _tab.UpdateSelected((int)type);
    }

    public void OnFlick(VeltoFlick.FlickDirection direction)
    {
        if (direction == VeltoFlick.FlickDirection.Right)
            ChangeTab(DeckEditSkillTabType.CHAIN_SKILL);
        else if (direction == VeltoFlick.FlickDirection.Left)
            ChangeTab(DeckEditSkillTabType.CHARGE_SKILL);
    }

    public void UpdateData()
    {
        _chargeSkillView.UpdateData();
        _chainSkillView.UpdateData();
    }
}
