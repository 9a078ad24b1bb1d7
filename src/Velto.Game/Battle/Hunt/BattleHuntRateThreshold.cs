namespace Velto;

/// <summary>The hunt rate from which a league begins.</summary>
public class BattleHuntRateThreshold
{
    public int Threshold { get; set; }
    public HuntGrade Grade { get; set; }
}
