namespace Velto;

/// <summary>One gain of the player's hunt score.</summary>
public class BattleHuntDiffScore
{
    public SkillEffectType effectType;
    public bool isBreak;
    public bool isDead;
    public bool isAllCharaDead;
    public int diffScore;
    public bool isAllScore;
}
