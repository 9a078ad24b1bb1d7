namespace Velto;

/// <summary>The end of a wave as it is reported. That of a battle is also kept on this machine until the server has settled it: the game may be closed in between.</summary>
public class BattleEndStatus
{
    public string BattleId { get; set; } = "";

    /// <summary>Index of the wave.</summary>
    public int LastWaveCount { get; set; }
    public int MaxDamage { get; set; }
    public string? MaxDamageUserId { get; set; }
    public int TotalCurrentHp { get; set; }
    public int TotalMaxHp { get; set; }
    public int BreakCount { get; set; }
    public int MaxComboCount { get; set; }

    /// <summary>In milliseconds.</summary>
    public long ElapsedTime { get; set; }
    public long MvpTotalDamage { get; set; }
    public string? MvpUserId { get; set; }
    public double ScoreBonus { get; set; }
    public BattleEndState BattleEndState { get; set; }

    /// <summary>How often the player has paid for getting up.</summary>
    public int ContinueCount { get; set; }
    public BattleUserTotalDamage[]? TotalDamages { get; set; }
    public BattleUserScoreInfo[]? ScoreInfos { get; set; }
}
