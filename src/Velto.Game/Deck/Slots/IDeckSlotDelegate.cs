namespace Velto;

/// <summary>Hears the taps on a row of slots.</summary>
public interface IDeckSlotDelegate
{
    void OnTapSlot(int slotIndex);
    void OnLongTapSlot(int slotIndex);
}
