namespace Velto;

/// <summary>How beasts move in version 1.</summary>
public enum BeastAnimationTypeV1
{
    BEAST_KEEP = 0,
    BEAST_END = 2,
    BEAST_PAUSE = 4,
    BEAST_IDLE = 20,
    BEAST_RUN = 25,
    BEAST_ATTACK1 = 50,
    BEAST_ATTACK2 = 51,
    BEAST_SKILL = 60,
    BEAST_SPECIAL1 = 70,
    BEAST_SPECIAL2 = 71,
    BEAST_APPEAR = 80,
    BEAST_BREAK = 90,
    BEAST_DAMAGE = 100,
    BEAST_DEAD = 110,
    BEAST_GUARD = 120,
}
