namespace Velto;

/// <summary>Charge skills that have joined, and the stronger one that waits for its moment.</summary>
public class ReservedChargeConnectData
{
    public List<ChargeConnectSlotData> SlotDataList { get; set; } = [];
    public ChargeConnectSkillData ReservedSkillData { get; set; } = null!;
    public bool IsSpecialChargeConnect { get; set; }
}
