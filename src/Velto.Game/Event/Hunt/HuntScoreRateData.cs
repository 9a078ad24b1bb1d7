namespace Velto;

/// <summary>How much each deed counts in a hunt.</summary>
public class HuntScoreRateData
{
    public float DamageScoreRate { get; set; }
    public float BreakPointScoreRate { get; set; }
    public float HealScoreRate { get; set; }
    public float DeathScoreRate { get; set; }
    public float AnnihilationScoreRate { get; set; }
    public Dictionary<SkillEffectType, float>? SkillEffectTypeScoreRate { get; set; }
}
