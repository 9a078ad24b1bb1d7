namespace Velto;

/// <summary>Shows the details of the skill that a finger rests on.</summary>
public interface IActiveSkillDescDelegate
{
    void OnTapEnter(IUserWeaponSkillData skillData);
    void OnTapExit();
}
