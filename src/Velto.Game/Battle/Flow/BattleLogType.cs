namespace Velto;

/// <summary>What a line of the battle log tells. <see cref="InGameBattleLog"/> shows only those that it has a case for.</summary>
public enum BattleLogType
{
    CHAIN,
    CHAIN_SKILL,
    CHARGE_SKILL,
    SPECIAL_SKILL,
    CHARGE_DAMAGE,
    SPECIAL_DAMAGE,
    SPECIAL_RECOVER,
    RECOVER,
    DEBUFF,
    CHARA_DEAD,
    CHARA_REVIVE,
    USER_DEAD,
    USER_REVIVE,
    SKILL_FLASH,
    BREAK_ENEMY,
    QUEST_START,
    KILL_ENEMY,
    CHARGE_CONNECT_DAMAGE,
    CHARGE_CONNECT_SKILL,
    CHARGE_CONNECT_RECOVER,
    BURN_DAMAGE,
}
