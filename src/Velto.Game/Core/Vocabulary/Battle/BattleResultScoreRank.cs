namespace Velto;

/// <summary>Rank shown with the score of a battle.</summary>
public enum BattleResultScoreRank
{
    C,
    B,
    A,
    S,
    SS,
}
