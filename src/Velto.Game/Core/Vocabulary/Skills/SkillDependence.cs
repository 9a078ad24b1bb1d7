namespace Velto;

/// <summary>Value of the fighter from which a skill draws its force.</summary>
public enum SkillDependence
{
    PHYSICAL_ATTACK,
    MAGIC_ATTACK,
    PHYSICAL_DEFENSE,
    MAGIC_DEFENSE,
}
