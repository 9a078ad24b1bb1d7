namespace Velto;

/// <summary>The strengths that weapons add to; each position in the deck weighs them differently.</summary>
public enum ParameterType
{
    HP,
    PHYSICAL_ATTACK,
    MAGIC_ATTACK,
    PHYSICAL_DEFENSE,
    MAGIC_DEFENSE,
}
