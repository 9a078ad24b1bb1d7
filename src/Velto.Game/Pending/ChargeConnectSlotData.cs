#nullable disable
namespace Velto;

public partial class ChargeConnectSlotData(ISkillData skillData, int charaIndex, int skillIndex)
{
    public ISkillData SkillData { get; } = skillData;
    public int CharaIndex { get; } = charaIndex;
    public int SkillIndex { get; } = skillIndex;
}
