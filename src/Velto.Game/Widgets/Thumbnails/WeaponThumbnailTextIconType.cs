namespace Velto;

public enum WeaponThumbnailTextIconType
{
    NULL,
    NEW,
    EVOLVE_PT_DIVIDE,
    SKILL_GET,
    SKILL_UP,
    EVOLUTION,
}
