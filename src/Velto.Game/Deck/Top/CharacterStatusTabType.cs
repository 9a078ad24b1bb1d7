namespace Velto;

/// <summary>The pages about the chosen character, in the order of their tabs.</summary>
public enum CharacterStatusTabType
{
    WEAPON,
    CHARGE_SKILL,
    CHAIN_SKILL,
    STATUS,
    SPECIAL_SKILL,
}
