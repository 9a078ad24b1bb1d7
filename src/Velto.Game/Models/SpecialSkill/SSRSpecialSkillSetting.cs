namespace Velto;

/// <summary>The staging of one who has a special skill and a weapon of their own: a character of the highest rarity, or a human boss.</summary>
public class SSRSpecialSkillSetting : SpecialSkillSetting
{
    public EffectDefine.SpecialAttackWeaponCategory weaponCategory;
    public bool isShowWeaponAura;
    public float startWeaponAura;
}
