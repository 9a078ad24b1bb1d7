namespace Velto;

/// <summary>The health of several fighters together.</summary>
public class ScoreTotalHp
{
    public int TotalCurrentHp { get; set; }
    public int TotalMaxHp { get; set; }
}
