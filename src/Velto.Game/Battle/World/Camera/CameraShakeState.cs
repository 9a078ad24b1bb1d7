namespace Velto;

/// <summary>Why the camera shakes.</summary>
public enum CameraShakeState
{
    NONE,
    DEFENSE,
    ENEMY_CRITICAL,
    CHAIN_THREE,
    CHAIN_FINAL,
    DEAD_MY_USER,
    DEAD_ENEMY,
    MY_USER_CHARGE,
    ENEMY_CHARGE,
    ENEMY_SPECIAL,
    MY_USER_CRITICAL,
    MY_USER_DAMAGED,
    SKILL_FLASH,
    BREAK,
    LABYRINTH_CHARGE_CONNECT,
    LABYRINTH_SPECIAL_SKILL,
}
