namespace Velto;

/// <summary>What breaking the limit of a weapon has used up and brought.</summary>
[Spare]
public class WeaponLimitBreakAnimationData
{
    public required IUserWeaponData baseWeapon;
    public int materialWeaponCount;
    public required IUserWeaponData beforeWeaponData;
    public required IUserWeaponData afterWeaponData;
}
