namespace Velto;

/// <summary>The shouts of a special skill; each value is the number of the character's line.</summary>
public enum SpecialSkillVoice
{
    ATTACK_WEAK_0 = 46,
    ATTACK_WEAK_1,
    ATTACK_WEAK_2,
    ATTACK_STRONG_0,
    ATTACK_STRONG_1,
    ATTACK_STRONG_2,
}
