namespace Velto;

/// <summary>Four slots of one kind, and all skills of that kind that the character's weapons offer. A tapped skill goes into the chosen slot.</summary>
public class DeckEditSkillView : Component, IDeckEditSkillCellDelegate, IDeckSkillSlotDelegate
{
    const int SLOT_COUNT = 4;

    [Scene]
    DeckEditSkillInfoView _skillInfo;

    [Scene]
    DeckSkillSlots _slots;

    [Scene]
    DeckEditSkillGridListView _gridListView;

    [Scene]
    VeltoFlick _flick;

    [Scene]
    Template<DeckEditSkillMiniPopup> _selectMiniPopupTemplate;

    SkillType _type;
    int _currentSlotIndex;
    IDeckEditDelegate? _deckEditDelegate;

    IUserDeckCharacterEditData? Character => _deckEditDelegate?.GetCurrentCharacterData();

    public void Setup(SkillType type, IDeckEditDelegate deckEditDelegate, Action<VeltoFlick.FlickDirection>? flickAction)
    {
        _type = type;
        _deckEditDelegate = deckEditDelegate;
        _slots.Setup(SLOT_COUNT, this);
        _gridListView.Setup(this);
        _flick.onFlick += flickAction;
        _gridListView.Flick.onFlick += flickAction;
    }

    public void UpdateData()
    {
        if (_deckEditDelegate is null)
            return;
        UpdateSlots(Character);
        UpdateListView(GetSkillCellData());
        ShowCurrentSlot();
    }

    void ShowCurrentSlot()
    {
        var entry = GetSkillSetData(Character, _currentSlotIndex);
        // An empty slot asks for a skill from the list, which may have none.
        _skillInfo.SetActive(entry?.Skill is not null || _gridListView.HasSkills);
        UpdateSkillInfo(entry);
        UpdateCurrent(_currentSlotIndex, entry);
    }

    public void UpdateSlots(IUserDeckCharacterEditData? character)
    {
        if (character is not null)
            UpdateSlots(SetOf(character));
    }

    public void UpdateSlots(List<IUserDeckActiveSkillSetData> skills)
    {
        _slots.UpdateData(skills);
        _slots.SetSeType(VeltoButtonBase.SeType.SELECT);
    }

    // An empty chair has none, not even plain attacks.
    List<IUserDeckActiveSkillSetData> SetOf(IUserDeckCharacterEditData? character) =>
        character is { CharacterId.Length: > 0 }
            ? DeckTopStatusView.ConvertActiveSkillSetData(_type == SkillType.CHAIN ? character.ChainSet : character.ChargeSet)
            : [];

    public IUserDeckActiveSkillSetData? GetSkillSetData(IUserDeckCharacterEditData? character, int slotIndex) =>
        SetOf(character).GetSafeValue(slotIndex);

    public List<DeckEditActiveSkillCellData>? GetSkillCellData() => _deckEditDelegate?.GetDeckSkillCellDataList(_type);

    public void UpdateListView(List<DeckEditActiveSkillCellData>? skills) => _gridListView.UpdateData(skills);

    public void UpdateSkillInfo(IUserDeckActiveSkillSetData? entry) => _skillInfo.UpdateData(entry);

    public void UpdateCurrent(int slotIndex, IUserDeckActiveSkillSetData? entry)
    {
        _slots.UpdateCurrentSlot(slotIndex);
        _gridListView.UpdateCurrentCell(entry);
    }

    // ---- the slots

    public void OnTapSkillSlot(IUserDeckActiveSkillSetData? skillData, int slotIndex)
    {
        _currentSlotIndex = slotIndex;
        ShowCurrentSlot();
    }

    public void OnLongTapSkillSlot(IUserDeckActiveSkillSetData? skillData, int slotIndex) => ShowMiniPopup(skillData);

    public void OnTapEnter(IUserDeckActiveSkillSetData? skillData, int slotIndex) { }

    public void OnTapExit(int slotIndex) { }

    // ---- the list

    public void OnTapCell(DeckEditActiveSkillCellData? cellData, int index)
    {
        if (cellData is null)
            return;
        _deckEditDelegate?.UpdateCurrentCharacterSkill(new(cellData, _currentSlotIndex));
        UpdateData();
    }

    public void OnLongTapCell(DeckEditActiveSkillCellData? cellData, int index) => ShowMiniPopup(cellData);

    // ---- explanations; an empty slot has none

    public void ShowMiniPopup(DeckEditActiveSkillCellData? cellData)
    {
        if (cellData?.Skill is not null)
            CreateMiniPopup().Show(cellData);
    }

    public void ShowMiniPopup(IUserDeckActiveSkillSetData? skillSetData)
    {
        if (skillSetData?.Skill is not null)
            CreateMiniPopup().Show(skillSetData);
    }

    public DeckEditSkillMiniPopup CreateMiniPopup()
    {
        var popup = _selectMiniPopupTemplate.Create(Object);
        popup.Setup();
        return popup;
    }
}
