namespace Velto;

/// <summary>What the target id of a skill's result names.</summary>
public enum BattleTargetType
{
    BATTLE_CHARACTR,
    BATTLE_USER,
    BATTLE_PARTY,
}
