namespace Velto;

/// <summary>The sides of who receives a skill and who uses it.</summary>
public class SkillUserData
{
    public SkillUserType target;
    public SkillUserType executor;
}
