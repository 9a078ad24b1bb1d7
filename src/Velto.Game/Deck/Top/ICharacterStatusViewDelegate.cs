namespace Velto;

/// <summary>Hears the taps on the picture and the slots of the chosen character.</summary>
public interface ICharacterStatusViewDelegate
{
    void OnTappedSkillSlot(IUserDeckActiveSkillSetData? skillData);
    void OnTappedWeaponSlot(int slotIndex);
    void OnLongTappedCharacterThumbnail();
    void OnLongTappedWeaponThumbnail(int slotIndex);
}
