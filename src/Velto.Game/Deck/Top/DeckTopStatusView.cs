/*
 * Shows the chosen character on five pages that slide under a row of tabs, and turns the taps on
 * its slots into calls to an ICharacterStatusViewDelegate. Setup builds tabs, slots and popup and
 * comes before the first UpdateData, which passes one character on to the thumbnail, the
 * parameters and the three rows of slots. CurrentTabType says which page is open, and only
 * ChangeTab changes it. A single popup explains the skill that is touched, on the charge page as
 * on the chain page.
 */
namespace Velto;

/// <summary>The character that is chosen on the deck top: picture and level, and five pages of what it carries and can do.</summary>
public class DeckTopStatusView : Component, IDeckSkillSlotDelegate, IDeckSlotDelegate
{
    const int SLOT_COUNT = 4;

    // In the order of the pages.
    static readonly string[] TAB_KEYS =
    [
        "PARTY_CHARACTER_TAB_WEAPON",
        "PARTY_CHARACTER_TAB_CHARGE",
        "PARTY_CHARACTER_TAB_CHAIN",
        "PARTY_CHARACTER_TAB_STATUS",
        "PARTY_CHARACTER_TAB_SPECIAL",
    ];

    static CommonUIFactory Factory => CommonUIFactory.Instance;

    [Scene]
    SceneObject _thumbContainer,
        _tabContainer,
        _skillDescriptionContainer;

    [Scene]
    HorizontalSlider _slider;

    /// <summary>
    /// Indexed by CharacterStatusTabType through PageOf, so the scene must list the pages in the
    /// order of the enum.
    /// </summary>
    [Scene(5)]
    SceneObject[] _slideContentList;

    [Scene]
    DeckTopParameterView _parameterView;

    [Scene]
    DeckWeaponSlots _weaponSlots;

    [Scene]
    DeckChargeSkillSlots _chargeSkillSlots;

    [Scene]
    DeckChainSkillSlots _chainSkillSlots;

    /// <summary>
    /// Created with the first character that has a picture, then reused.
    /// </summary>
    CharaThumb? _charaThumb;
    VeltoTab? _tab;
    ActiveSkillDescriptionPopup? _activeSkillDescriptionPopup;
    ICharacterStatusViewDelegate? _target;

    public CharacterStatusTabType CurrentTabType { get; private set; }

    SceneObject PageOf(CharacterStatusTabType type) => _slideContentList[(int)type];

    protected override void OnWake() =>
        _parameterView.SpreadOver(PageOf(CharacterStatusTabType.STATUS), PageOf(CharacterStatusTabType.SPECIAL_SKILL));

    public void Setup(ICharacterStatusViewDelegate target)
    {
        _target = target;
        SetupTab();
        SetupSlot();
    }

    public void SetupTab()
    {
        var types = Enum.GetValues<CharacterStatusTabType>();
        // A second call keeps the tabs that exist, and only places the pages again.
        if (_tab == null)
            _tab = Factory.CreateMiniTab(
                [.. types.Select(type => new VeltoTabData(I18nHelper.Get(TAB_KEYS[(int)type]), () => ChangeTab(type)))],
                _tabContainer,
                VeltoTab.TabWidth.WIDTH_960,
                VeltoTab.TabHeight.HEIGHT_80,
                VeltoTab.TabFontSize.FONTSIZE_MINI
            );
        PreLoad();
        // The open page stays where it is, and the others are parked to the right of the view.
        foreach (var type in types.Where(type => type != CurrentTabType))
            _slider.SetSlideContentOutOfDisplay(PageOf(type), isLeftSide: false);
    }

    public void SetupSlot()
    {
        _weaponSlots.Setup(SLOT_COUNT, this);
        _weaponSlots.SetActiveTitleImage(false);
        _weaponSlots.SetActiveBG(false);
        _weaponSlots.SetActiveTextBG(false);
        foreach (var slots in (DeckSkillSlots[])[_chargeSkillSlots, _chainSkillSlots])
        {
            slots.Setup(SLOT_COUNT, this);
            // Comes after Setup, so that it has the last word: a long press on a skill does
            // nothing of its own here, and OnLongTapSkillSlot is empty.
            slots.SetButtonLongClickHandler(null);
        }
        _activeSkillDescriptionPopup = Factory.CreateActiveSkillDescriptionPopup(_skillDescriptionContainer, null);
    }

    public void PreLoad() => _tab.Live?.SetSelected((int)CurrentTabType);

    public void ChangeTab(CharacterStatusTabType type)
    {
        // While a slide is under way other tabs are ignored; a second slide would move pages that
        // are still on their way.
        if (type == CurrentTabType || _slider.IsMoving)
            return;
        // Needs the page that is left, so CurrentTabType changes only afterwards. The last
        // argument is true on the way to a later page, as from WEAPON (0) to STATUS (3).
        Run(_slider.ChangeSlideContent(PageOf(CurrentTabType), PageOf(type), CurrentTabType < type));
        CurrentTabType = type;
        _tab.Live?.UpdateSelected((int)type);
    }

    // ---- the character

    public void UpdateData(IUserDeckCharacterEditData? userCharacterData)
    {
        // Null keeps the former character on view; an empty chair is expected as data without ids,
        // which hides the picture and empties the chain.
        if (userCharacterData is null)
            return;
        UpdateParameter(userCharacterData);
        UpdateCharaThumb(userCharacterData);
        UpdateWeaponSlots(userCharacterData);
        // The plain attacks of an empty chair are nobody's.
        UpdateChainSkillSlots(
            ConvertActiveSkillSetData(string.IsNullOrEmpty(userCharacterData.CharacterId) ? null : userCharacterData.ChainSet)
        );
        UpdateChargeSkillSlots(ConvertActiveSkillSetData(userCharacterData.ChargeSet));
        // The skill it explains may belong to the former character.
        _activeSkillDescriptionPopup.Live?.Hide();
    }

    /// <summary>
    /// Null becomes an empty list, so the slot rows needn't check for it.
    /// </summary>
    public static List<IUserDeckActiveSkillSetData> ConvertActiveSkillSetData(IEnumerable<IUserDeckActiveSkillSetData>? gears) =>
        [.. gears ?? []];

    public void UpdateParameter(IUserDeckCharacterData character) => _parameterView.UpdateData(character);

    public void UpdateCharaThumb(IUserCharacterData character)
    {
        var isEmpty = string.IsNullOrEmpty(character.AssetId);
        _charaThumb.SetActive(!isEmpty);
        if (isEmpty)
            return;
        var data = new CharaThumbData(character, CharaThumbData.Size.SIZE_180, CharaThumbData.Mode.NONE);
        if (_charaThumb.Live is { } thumb)
        {
            thumb.UpdateData(data, null);
            return;
        }
        _charaThumb = Factory.CreateCharaThumb(data, _thumbContainer, null);
        _charaThumb.SetActiveRareIcon(true);
        _charaThumb.SetActiveAttributeIcon(true);
        // A short tap opens the details just as a long one does.
        _charaThumb.Button?.OnClickHandler = OnLongTappedThumbnail;
        _charaThumb.Button?.OnLongClickHandler = OnLongTappedThumbnail;
    }

    public void UpdateWeaponSlots(IUserDeckCharacterEditData character) => _weaponSlots.UpdateData(character, Sortkey.LEVEL);

    public void UpdateChainSkillSlots(List<IUserDeckActiveSkillSetData> skills) => _chainSkillSlots.UpdateData(skills);

    public void UpdateChargeSkillSlots(List<IUserDeckActiveSkillSetData> skills) => _chargeSkillSlots.UpdateData(skills);

    // ---- taps

    public void OnLongTappedThumbnail() => _target?.OnLongTappedCharacterThumbnail();

    public void OnTapSlot(int slotIndex) => _target?.OnTappedWeaponSlot(slotIndex);

    public void OnLongTapSlot(int slotIndex) => _target?.OnLongTappedWeaponThumbnail(slotIndex);

    public void OnTapSkillSlot(IUserDeckActiveSkillSetData? skillData, int slotIndex) => _target?.OnTappedSkillSlot(skillData);

    public void OnLongTapSkillSlot(IUserDeckActiveSkillSetData? skillData, int slotIndex) { }

    public void OnTapEnter(IUserDeckActiveSkillSetData? skillData, int slotIndex)
    {
        // Moving onto a place without a skill also closes the popup of the one before.
        if (skillData?.Skill is null)
            OnTapExit(slotIndex);
        else if (_activeSkillDescriptionPopup.Live is { } popup)
        {
            popup.UpdateData(skillData);
            popup.Show();
        }
    }

    public void OnTapExit(int slotIndex) => _activeSkillDescriptionPopup.Live?.Hide();
}
