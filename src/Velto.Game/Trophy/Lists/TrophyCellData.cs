namespace Velto;

/// <summary>A mission in a list.</summary>
public class TrophyCellData
{
    public IUserTrophyData TrophyData = null!;
    public int PhaseCurrentValue;
    public int PhaseMaxValue;
    public bool HasOpenableReward;
}
