namespace Velto;

/// <summary>A player's score in a battle.</summary>
public class BattleUserScoreInfo
{
    public string BattleUserId { get; set; } = "";
    public string BattleUserName { get; set; } = "";
    public int MaxDamage { get; set; }
    public ScoreTotalHp ScoreTotalHp { get; set; } = null!;
    public int BattleScore { get; set; }
    public long TotalDamage { get; set; }
}
