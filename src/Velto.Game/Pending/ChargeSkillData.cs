#nullable disable
namespace Velto;

public partial class ChargeSkillData
{
    public ChargeSkillData(ISkillData iData) => throw new NotImplementedException();
    public int Index { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
}
