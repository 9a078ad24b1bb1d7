namespace Velto;

/// <summary>Whether a skill would be worth its use on somebody.</summary>
[Spare]
public class AiRestrictionResult
{
    public BattleUser TargetBattleUser { get; set; } = null!;
    public bool Result { get; set; }
    public BattleCharacter TargetBattleCharacter { get; set; } = null!;
}
