namespace Velto;

/// <summary>A short move with which the camera follows a blow.</summary>
public enum CameraAction
{
    NONE,
    CHAIN_SKILL_1ST,
    CHAIN_SKILL_2ND,
    CHAIN_SKILL_3RD,
    CHAIN_SKILL_FINAL,
    CHARGE_SKILL,
    DAMAGED_BOSS_SP,
}
