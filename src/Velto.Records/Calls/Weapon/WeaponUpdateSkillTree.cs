namespace Velto;

[ApiRecord]
public sealed partial class WeaponUpdateSkillTreeResponseDto
{
    public List<int> skill_tree;
}
