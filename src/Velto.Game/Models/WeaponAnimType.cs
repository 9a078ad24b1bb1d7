namespace Velto;

/// <summary>Motions that depend on the weapon in hand.</summary>
public enum WeaponAnimType
{
    ATTACK1,
    ATTACK2,
    ATTACK3,
    SKILL,
    SPECIAL1,
    SPECIAL2,
    IDLE_LOOP,
    WIN_READY,
}
