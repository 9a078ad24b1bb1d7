namespace Velto;

/// <summary>The frame of the pages that change a deck: the chosen character above, and below it the page for characters, weapons or skills.</summary>
public class DeckEditView : Component
{
    const string SORT_BUTTON_PREFIX = "WEAPON_CHARA_SORT_";
    const float FADE_SECONDS = 0.5f;

    [Scene]
    VeltoButtonBase _topBackButton;

    [Scene]
    SceneObject _recommendButtonContainer,
        _sortButtonContainer,
        _editContainer;

    [Scene]
    Label _titleText,
        _descriptionText;

    [Scene]
    DeckCharacterDetailContainer _characterDetailContainer;

    [Scene]
    Template<DeckEditCharacterContainer> _deckEditCharacterContainerTemplate;

    [Scene]
    Template<DeckEditWeaponContainer> _deckEditWeaponContainerTemplate;

    [Scene]
    Template<DeckEditSkillContainer> _deckEditSkillContainerTemplate;

    DeckEditCharacterContainer? _deckEditCharacterContainer;
    DeckEditWeaponContainer? _deckEditWeaponContainer;
    DeckEditSkillContainer? _deckEditSkillContainer;
    VeltoButtonBase _recommendButton = null!;
    HexaButton _sortButton = null!;
    IDeckEditDelegate _deckEditDelegate = null!;
    bool _isFading;

    // ---- coming and going

    public void BindInit(IDeckEditDelegate deckEditDelegate)
    {
        _deckEditDelegate = deckEditDelegate;
        _topBackButton.OnClickHandler = () => deckEditDelegate.OnSlideContent(DeckType.Top, false, null);
        var factory = CommonUIFactory.Instance;
        var label = I18nHelper.Get("RECOMMEND_WEAPON_BUTTON_LABEL");
        _recommendButton = factory.CreateMainButton(MainButton.ButtonType.ORANGE, _recommendButtonContainer, label);
        _recommendButton.Object.Size = _recommendButtonContainer.Size;
        _recommendButton.OnClickHandler = ShowRecommendPopup;
        _recommendButton.SetActive(false);
        _sortButton = factory.CreateHexaButton(_sortButtonContainer, HexaButton.ButtonWidth.WIDTH_240, "");
        _sortButton.SetIcon(Sprite.Named("glyph_sort")).OnClickHandler = ShowSortPopup;
    }

    public async Routine OnLoadContentViewInit() => await Wait.Frame;

    public Routine OnStartContentViewInit(int slotIndex)
    {
        SetTitleAndDescription();
        SetFooter();
        _characterDetailContainer.Setup(_deckEditDelegate);
        GetContainer(_deckEditDelegate.GetDeckType());
        return Routine.Done;
    }

    public async Routine HideContentView() => await Wait.Frame;

    // ---- the frame

    public void SetTitleAndDescription()
    {
        var type = _deckEditDelegate.GetDeckType();
        if (type == DeckType.Top)
            return;
        var isCharacter = type == DeckType.CharactorEdit;
        _titleText.Text = I18nHelper.Get(isCharacter ? "PARTY_CHARACTER_EDIT_TITLE" : "PARTY_WEAPON_EDIT_TITLE");
        _descriptionText.Text = I18nHelper.Get(
            isCharacter ? "PARTY_CHARACTER_EDIT_DESCRIPTION"
            : _deckEditDelegate.GetCurrentCharacterData() is { CharacterId.Length: > 0 } ? "PARTY_WEAPON_EDIT_DESCRIPTION"
            : "PARTY_WEAPON_EDIT_NOBODY"
        );
    }

    public void SetFooter()
    {
        var type = _deckEditDelegate.GetDeckType();
        if (type == DeckType.Top)
            return;
        _recommendButton.SetActive(type == DeckType.WeaponEdit);
        _sortButton.SetActive(type is DeckType.CharactorEdit or DeckType.WeaponEdit);
        SetSortButtonLabel();
    }

    public void SetSortButtonLabel()
    {
        var key = _deckEditDelegate.GetDeckType() switch
        {
            DeckType.CharactorEdit => _deckEditDelegate.GetCharacterListFilter()?.SortKey,
            DeckType.WeaponEdit => _deckEditDelegate.GetWeaponListFilter()?.SortKey,
            _ => null,
        };
        if (key is not null)
            _sortButton.SetLabel(I18nHelper.Get(SORT_BUTTON_PREFIX + key));
    }

    public void ShowRecommendPopup() => _deckEditDelegate.ShowRecommendPopup(0);

    public void ShowSortPopup() => _deckEditDelegate.ShowSortPopup();

    // ---- the pages

    /// <summary>Builds it when it isn't there.</summary>
    public SceneObject? GetContainer(DeckType type) =>
        type switch
        {
            DeckType.CharactorEdit => (_deckEditCharacterContainer.Live ?? CreateCharacterContainer()).Object,
            DeckType.WeaponEdit => (_deckEditWeaponContainer.Live ?? CreateWeaponContainer()).Object,
            DeckType.ChainSkillEdit or DeckType.ChargeSkillEdit => (_deckEditSkillContainer.Live ?? CreateSkillContainer(type)).Object,
            _ => null,
        };

    DeckEditCharacterContainer CreateCharacterContainer()
    {
        var page = _deckEditCharacterContainer = _deckEditCharacterContainerTemplate.Create(_editContainer);
        page.Setup(_deckEditDelegate);
        return page;
    }

    DeckEditWeaponContainer CreateWeaponContainer()
    {
        var page = _deckEditWeaponContainer = _deckEditWeaponContainerTemplate.Create(_editContainer);
        page.Setup(_deckEditDelegate);
        page.SetSkillButtonAction(() => ChangeContainer(DeckType.ChargeSkillEdit));
        return page;
    }

    DeckEditSkillContainer CreateSkillContainer(DeckType deckType)
    {
        var tab =
            deckType == DeckType.ChargeSkillEdit
                ? DeckEditSkillContainer.DeckEditSkillTabType.CHARGE_SKILL
                : DeckEditSkillContainer.DeckEditSkillTabType.CHAIN_SKILL;
        var page = _deckEditSkillContainer = _deckEditSkillContainerTemplate.Create(_editContainer);
        page.Setup(_deckEditDelegate, tab);
        page.UpdateData();
        page.SetWeaponButtonAction(() => ChangeContainer(DeckType.WeaponEdit));
        return page;
    }

    /// <summary>Not while one page still fades into the other: it would return to the page that is about to be destroyed.</summary>
    public void ChangeContainer(DeckType targetType)
    {
        if (_isFading || GetContainer(_deckEditDelegate.GetDeckType()) is not { } leaving)
            return;
        if (GetContainer(targetType) is not { } coming || coming == leaving)
            return;
        _isFading = true;
        _deckEditDelegate.SetDeckType(targetType);
        leaving.Touchable = false;
        leaving
            .FadeTo(0, FADE_SECONDS)
            .OnDone(() =>
            {
                leaving.Destroy();
                _isFading = false;
            });
        coming.Alpha = 0;
        coming.FadeTo(1, FADE_SECONDS);
        SetFooter();
    }

    // ---- news for the page that is shown

    public bool IsEnableCharacterSwitch() => _characterDetailContainer.IsEnableCharacterSwitch;

    public void UpdateCharacterSlotChanged() => AfterDetail(_deckEditCharacterContainer)?.UpdateCharacterSlotChanged();

    public void UpdateCharacterSlotIndexChanged() => AfterDetail(_deckEditCharacterContainer)?.UpdateCharacterSlotIndexChanged();

    public void UpdateWeaponSlotChanged() => AfterDetail(_deckEditWeaponContainer)?.UpdateWeaponSlotChanged();

    public void UpdateSkillChanged() => AfterDetail(_deckEditSkillContainer);

    public void UpdateSkillSlotChanged() => AfterDetail(_deckEditSkillContainer)?.UpdateData();

    public void UpdateCharacterListChanged()
    {
        _deckEditCharacterContainer.Live?.UpdateCharacterListChanged();
        SetSortButtonLabel();
    }

    public void UpdateWeaponListChanged()
    {
        _deckEditWeaponContainer.Live?.UpdateWeaponListChanged();
        SetSortButtonLabel();
    }

    /// <summary>When the page is there: shows the character anew, and returns the page.</summary>
    T? AfterDetail<T>(T? page)
        where T : Component
    {
        if (page == null)
            return null;
        _characterDetailContainer.UpdateData(_deckEditDelegate.GetCurrentCharacterData());
        SetTitleAndDescription();
        return page;
    }
}
