namespace Velto;

/// <summary>A skill that could be set; it has a mark when it is.</summary>
public class DeckEditSkillCell : TableCell, IDeckSkillSlotDelegate
{
    const float TEXT_WIDTH = 200;

    [Scene]
    DeckSkillSlot _slot;

    [Scene]
    SceneObject _removeIcon,
        _selectedIcon;

    DeckEditActiveSkillCellData? _cellData;
    IDeckEditSkillCellDelegate? _target;

    protected override void OnWake()
    {
        _slot.Setup(this, 0);
        _slot.SetActiveFrame(false);
        _slot.SetTextWidth(TEXT_WIDTH);
    }

    public void Setup(IDeckEditSkillCellDelegate? target) => _target = target;

    public void UpdateData(DeckEditActiveSkillCellData? cellData)
    {
        if (cellData is null)
            return;
        _cellData = cellData;
        UpdateSlot(cellData);
        SetActiveSelectedIcon(cellData.IsInstalled);
    }

    void UpdateSlot(DeckEditActiveSkillCellData cellData) => _slot.UpdateData(cellData);

    public void SetActiveSelectedIcon(bool selected) => _selectedIcon.Active = selected;

    public void SetActiveRemoveIcon(bool active)
    {
        _removeIcon.Active = active;
        _slot.Button?.OfferRemoval(active);
    }

    public void OnTapSkillSlot(IUserDeckActiveSkillSetData? skillData, int slotIndex) => _target?.OnTapCell(_cellData, slotIndex);

    public void OnLongTapSkillSlot(IUserDeckActiveSkillSetData? skillData, int slotIndex) => _target?.OnLongTapCell(_cellData, slotIndex);

    public void OnTapEnter(IUserDeckActiveSkillSetData? skillData, int slotIndex) { }

    public void OnTapExit(int slotIndex) { }
}
