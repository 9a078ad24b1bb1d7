namespace Velto;

/// <summary>Why nobody's charge skills can be used.</summary>
public enum ChargeSkillSetCoverState
{
    NONE,
    EMPTY,
    DEAD,
}
