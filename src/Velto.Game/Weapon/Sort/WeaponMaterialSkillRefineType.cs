namespace Velto;

/// <summary>Narrows material to weapons with a skill like the base weapon's.</summary>
public enum WeaponMaterialSkillRefineType
{
    SAME_AUTO_SKILL,
}
