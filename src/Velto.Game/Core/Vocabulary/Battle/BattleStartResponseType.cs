namespace Velto;

/// <summary>Whether a battle still takes the player in.</summary>
public enum BattleStartResponseType
{
    SUCCESS,
    MAX,
    END,
}
