namespace Velto;

/// <summary>Motions of beasts.</summary>
public enum BeastAnimType
{
    ATTACK1,
    ATTACK2,
    ATTACK3,
    SKILL,
    SPECIAL1,
    SPECIAL2,
    APPEAR,
    BREAK_LOOP,
    DAMAGE,
    DEAD,
    GUARD_LOOP,
    IDLE_LOOP,
    RUN_LOOP,
    SPECIAL3,
}
