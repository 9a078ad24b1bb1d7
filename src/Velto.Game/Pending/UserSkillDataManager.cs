namespace Velto;

public partial class UserSkillDataManager
{
    public int CalculateSpecialtyCharacterKPCutValue(int source) => throw new NotImplementedException();
    public int CalculateSpecialtyCharacterCoolDownCutValue(int source) => throw new NotImplementedException();
    public IUserWeaponSkillData GetChainSetSkillFromWeapon(string? skillId, IUserWeaponData? weapon, IUserWeaponData? attackWeapon, SkillFromType fromType) => throw new NotImplementedException();
}
