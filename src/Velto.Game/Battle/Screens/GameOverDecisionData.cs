namespace Velto;

/// <summary>What the player decided when his party had fallen.</summary>
public class GameOverDecisionData
{
    public bool isContinue;
}
