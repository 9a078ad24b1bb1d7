namespace Velto;

/// <summary>Hears the taps on skill slots, and when a finger or the mouse rests on one.</summary>
public interface IDeckSkillSlotDelegate
{
    void OnTapSkillSlot(IUserDeckActiveSkillSetData? skillData, int slotIndex);
    void OnLongTapSkillSlot(IUserDeckActiveSkillSetData? skillData, int slotIndex);
    void OnTapEnter(IUserDeckActiveSkillSetData? skillData, int slotIndex);
    void OnTapExit(int slotIndex);
}
