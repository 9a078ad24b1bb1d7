namespace Velto;

/// <summary>A row of skill slots of one kind.</summary>
public class DeckSkillSlots : DeckSlots
{
    [Scene]
    protected Template<DeckSkillSlot> _deckSkillSlotTemplate;

    public List<DeckSkillSlot> SkillSlotList { get; } = [];

    public virtual void Setup(int slotNum, IDeckSkillSlotDelegate? target)
    {
        for (var index = 0; index < slotNum; index++)
        {
            var slot = _deckSkillSlotTemplate.Create(_slotsContainer);
            slot.Setup(target, index);
            SkillSlotList.Add(slot);
        }
    }

    public virtual void UpdateData(List<IUserDeckActiveSkillSetData>? skillList)
    {
        foreach (var slot in SkillSlotList)
        {
            var entry = skillList?.GetSafeValue(slot.SlotIndex);
            slot.UpdateData(entry); // also none, or a finger on it would bring up the skill that was there before
            if (entry is null)
                slot.ClearData();
        }
    }

    public virtual void UpdateCurrentSlot(int index) => SkillSlotList.ForEach(slot => slot.UpdateCurrent(slot.SlotIndex == index));

    public virtual void SetSeType(VeltoButtonBase.SeType type) => SkillSlotList.ForEach(slot => slot.SetSeType(type));

    public virtual void SetTextWidth(float width) => SkillSlotList.ForEach(slot => slot.SetTextWidth(width));

    public virtual void SetButtonClickHandler(Action? onClick) => SkillSlotList.ForEach(slot => slot.SetButtonClickHandler(onClick));

    public virtual void SetButtonLongClickHandler(Action? onLongClick) =>
        SkillSlotList.ForEach(slot => slot.SetButtonLongClickHandler(onLongClick));
}
