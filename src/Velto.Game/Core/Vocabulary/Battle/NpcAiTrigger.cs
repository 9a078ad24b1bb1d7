namespace Velto;

/// <summary>What makes a helper choose a skill.</summary>
public enum NpcAiTrigger
{
    ALWAYS,
    FEW_HP,
    BATTLE_STATUS,
    DEFENSE,
    ATTACK,
    HUMAN,
    GIANT,
    ZOO,
    IRVANTHE,
    BUFF,
    PHYSICAL_ATTACK_ADVANTAGE,
    MAGIC_ATTACK_ADVANTAGE,
}
