#nullable disable
namespace Velto;

public partial class ChargeConnectMaster
{
    public SkillCategory baseSkillCategory => throw new NotImplementedException();
    public HashSet<SkillCategory> skillCategorys => throw new NotImplementedException();
    public SkillData executeSkill => throw new NotImplementedException();
    public void Add(SkillCategory category, SkillData execSkill) => throw new NotImplementedException();
}
