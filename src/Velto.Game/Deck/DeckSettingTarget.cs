namespace Velto;

/// <summary>What of a deck is being set, by hand or by a recommendation.</summary>
public enum DeckSettingTarget
{
    CHARACTER,
    WEAPON,
    CHAIN_SKILL,
    CHARGE_SKILL,
    SKILL_SET,
}
