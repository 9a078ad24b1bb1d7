namespace Velto;

/// <summary>Answers the pages of the deck screen from its view model, and passes the view model's pulses on to them.</summary>
public class DeckView : DeckViewBase, IDeckDelegate
{
    [Scene]
    DeckContentView _deckContentView;

    DeckViewModel Model => Deck!;

    protected override void Bind()
    {
        base.Bind();
        ContentBlockView.Instance?.ExecuteBlock();
        _deckContentView.BindInit(this);
    }

    protected override Routine OnLoadContentView() => _deckContentView.OnLoadContentViewInit();

    protected override void OnStartContentView() => Run(ShowContentView());

    async Routine ShowContentView()
    {
        await _deckContentView.NextContentLoadedAfter(Model.DeckType);
        ContentBlockView.Instance?.ExecuteUnBlock();
    }

    // The block lies over all screens, and would outlast one that ends while it loads or slides.
    protected override void OnDestroyed() => ContentBlockView.Instance?.ExecuteUnBlock();

    // ---- pulses

    protected override void BackContentChanged(bool value) => On(value, _deckContentView.Back);

    protected override void IsSavedCurrentDeckChanged(bool value) => On(value, OnSaved);

    protected override void IsRefreshDeckTopCharacterChanged(bool value) => On(value, _deckContentView.TopUpdateCharacter);

    protected override void IsRefreshRecommendDeckTopChanged(bool value) => On(value, _deckContentView.TopUpdateDeck);

    protected override void IsRefreshRecommendWeaponChanged(bool value) => On(value, _deckContentView.EditUpdateWeaponSlotChanged);

    protected override void IsRefreshWeaponListChanged(bool value) => On(value, _deckContentView.EditUpdateWeaponListChanged);

    protected override void IsRefreshCharacterListChanged(bool value) => On(value, _deckContentView.EditUpdateCharacterListChanged);

    protected override void IsRefreshCharacterAllChanged(bool value) => On(value, _deckContentView.EditUpdateCharacterSlotChanged);

    protected override void IsRefreshCurrentSkillChanged(bool value) => On(value, _deckContentView.EditUpdateSkillChanged);

    static void On(bool pulse, Action react)
    {
        if (pulse)
            react();
    }

    void OnSaved()
    {
        if (Model.DeckType == DeckType.Top)
            _deckContentView.TopUpdateDeck();
        else
            _deckContentView.SlideContent(DeckType.Top, false, null);
    }

    // ---- for all pages

    public void SetupContentData(DeckType nextDeckType) => ExecuteSetupContentData(nextDeckType);

    public void CreateBgTexture(Action<Texture> callback) => ExecuteCreateBgTexture(callback);

    /// <summary>The way back to the top leads through a save; the slide follows when that has succeeded.</summary>
    public void OnSlideContent(DeckType nextDeckType, bool leftMove, Action? afterAction)
    {
        if (nextDeckType == DeckType.Top && Model.DeckType != DeckType.Top)
            ExecuteSaveCurrentDeck();
    }

    public IUserDeckData? GetCurrentDeckData() => Model.UserDeckData;

    public int GetCurrentSlot() => Model.CurrentSlot;

    public IUserDeckCharacterEditData? GetCurrentCharacterData() => Model.CurrentCharacter;

    public IUserDeckCharacterWeaponData? GetCurrentCharacterWeapon() => Model.CurrentCharacterWeapon;

    public void ShowDetailPopup(IUserCharacterData? characterData)
    {
        if (characterData is { CharacterId.Length: > 0 })
            ExecuteShowCharacterDetailPopup(characterData);
    }

    public void ShowDetailPopup(IUserWeaponData weaponData) => ExecuteShowWeaponDetailPopup(weaponData);

    public void SetCurrentSlot(int slotIndex)
    {
        if (slotIndex == Model.CurrentSlot || Model.DeckType != DeckType.Top && !_deckContentView.IsEnableCharacterSwitch())
            return;
        ExecuteSetCurrentSlot(slotIndex);
        if (Model.DeckType == DeckType.CharactorEdit)
            _deckContentView.EditUpdateCharacterSlotChanged();
        else if (Model.DeckType == DeckType.WeaponEdit)
            _deckContentView.EditUpdateWeaponSlotChanged();
        else if (Model.DeckType != DeckType.Top)
            _deckContentView.EditUpdateSkillSlotChanged();
    }

    public void ShowRecommendPopup(int deckIndex)
    {
        DeckSettingTarget[] targets = Model.DeckType switch
        {
            DeckType.Top => [DeckSettingTarget.CHARACTER, DeckSettingTarget.WEAPON, DeckSettingTarget.SKILL_SET],
            DeckType.WeaponEdit => [DeckSettingTarget.WEAPON, DeckSettingTarget.SKILL_SET],
            _ => [],
        };
        if (targets.Length > 0)
            ExecuteShowRecommendPopup(targets.ToDictionary(static target => target, static _ => true));
    }

    // ---- for the top

    public List<IUserDeckData>? GetDeckDataList() => Model.DeckDataList;

    public int GetCurrentDeckIndex() => Model.CurrentDeckIndex;

    public void SetCurrentDeckIndex(int deckIndex) => ExecuteSetCurrentDeckIndex(deckIndex);

    public void ChangeLeader(int index) => ExecuteChangeLeader(index);

    public void CopyDeck(int deckIndex) => ExecuteCopyDeck(deckIndex);

    // ---- for the pages that change a slot

    public DeckType GetDeckType() => Model.DeckType;

    public void SetDeckType(DeckType deckType) => Model.DeckType = deckType;

    public List<DeckEditCharacterCellData>? GetDeckCharacterEditDataList() => Model.DeckCharacterEditDataList;

    public void TapCharacterListCell(DeckEditCharacterCellData characterCellData)
    {
        if (_deckContentView.IsEnableCharacterSwitch())
            ExecuteSwitchSlotCharacter(characterCellData);
    }

    public void TapWeaponListCell(DeckEditWeaponCellData weaponCellData)
    {
        if (_deckContentView.IsEnableCharacterSwitch())
            ExecuteSwitchSlotWeapon(weaponCellData);
    }

    public List<DeckEditActiveSkillCellData>? GetDeckSkillCellDataList(SkillType skillType) =>
        skillType switch
        {
            SkillType.CHAIN => Model.DeckChainSkillCellDataList,
            SkillType.CHARGE => Model.DeckChargeSkillCellDataList,
            _ => null,
        };

    public List<IUserDeckActiveSkillSetData>? GetSkillSetDataList(SkillType skillType) =>
        skillType switch
        {
            SkillType.CHAIN => Model.ChainSkillSetDataList,
            SkillType.CHARGE => Model.ChargeSkillSetDataList,
            _ => null,
        };

    public List<DeckEditWeaponCellData>? GetDeckEditWeaponCellDataList() => Model.DeckEditWeaponCellDataList;

    public void UpdateCurrentCharacterSkill(DeckSkillChoice choice) => ExecuteUpdateCurrentCharacterSkill(choice);

    public WeaponPosition GetWeaponPosition() => Model.WeaponPosition;

    public void SetWeaponPosition(WeaponPosition position) => Model.WeaponPosition = position;

    public void ShowSortPopup() => ExecuteShowSortPopup();

    public CharacterCommonFilter? GetCharacterListFilter() => Model.CharacterListFilter;

    public WeaponFilter? GetWeaponListFilter() => Model.WeaponListFilter;
}
