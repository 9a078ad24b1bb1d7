#nullable disable
namespace Velto;

public partial class ReservedChargeConnectData
{
    public List<ChargeConnectSlotData> SlotDataList { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public ChargeConnectSkillData ReservedSkillData { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool IsSpecialChargeConnect { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
}
