namespace Velto;

/// <summary>What growing a weapon has used up and brought.</summary>
public class CultivationAnimationData
{
    public bool bigSuccess;
    public bool skillUp;
    public bool skillUpEnable;
    public List<SkillData> upActiveSkills = [];
    public SkillData? upAutoSkill;
    public int beforeEvolvePoint;
    public int afterEvolvePoint;
    public IWeaponData baseWeapon = null!;
    public List<IWeaponData> materialWeapons = [];
    public List<IUserItemData> materialItems = [];
    public IUserWeaponData beforeWeaponData = null!;
    public IUserWeaponData? afterWeaponData;
}
