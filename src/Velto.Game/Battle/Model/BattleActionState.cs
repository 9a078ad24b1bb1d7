namespace Velto;

/// <summary>What a fighter is busy with.</summary>
public enum BattleActionState
{
    IDLE,
    DEFENSE,
    CHAIN_SKILL,
    CHAIN_SKILL_QUICK,
    CHARGE_SKILL,
    SPECIAL_SKILL,
    CROSS_WAIT_PARENT,
    CROSS_WAIT_CHILD,
    CHANGE_CHARACTER,
    CHANGE_TARGET,
    SP_REGENERATION,
}
