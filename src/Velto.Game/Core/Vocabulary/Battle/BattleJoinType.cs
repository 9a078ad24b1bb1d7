namespace Velto;

/// <summary>Group from which helpers are called.</summary>
public enum BattleJoinType
{
    NORMAL,
    ALL,
    GROUP,
    FRIEND,
    GUILD,
    RECOMMEND_FRIEND,
    RECOMMEND_GROUP,
    RECOMMEND_NORMAL,
    RECOMMEND_GUILD,
}
