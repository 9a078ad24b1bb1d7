namespace Velto;

/// <summary>Hears the taps on the chairs of a party.</summary>
public interface IDeckCharacterSlotDelegate
{
    void OnSlotTap(int slotIndex);
    void OnSlotLongTap(int slotIndex);
}
