namespace Velto;

/// <summary>State in which an enemy doesn't use a skill.</summary>
public enum AiRestriction
{
    NONE,
    BATTLE_STATUS,
    PHYSICAL_ATTACK_UP,
    MAGIC_ATTACK_UP,
    PHYSICAL_DEFENSE_UP,
    MAGIC_DEFENSE_UP,
    CRITICAL_UP,
    PARAMETER_UP,
    DARK_SKILL_UP,
    EARTH_SKILL_UP,
    FIRE_SKILL_UP,
    LIGHT_SKILL_UP,
    WATER_SKILL_UP,
    WIND_SKILL_UP,
    SPEED_UP,
    BLIND_RESIST_UP,
    POISON_RESIST_UP,
    PARALYSIS_RESIST_UP,
    CONFUSION_RESIST_UP,
    CURSE_RESIST_UP,
    REFLECT_DAMAGE,
    MAX_HP,
    NO_BATTLE_STATUS,
    NO_BUFF,
    NOT_DEAD,
}
