namespace Velto;

/// <summary>Whether a condition holds, and who made it so; nobody when it names none.</summary>
public class AiTriggerResult
{
    /// <summary>The answers of most frames.</summary>
    internal static readonly AiTriggerResult Not = new(), Nobody = new() { TriggerResult = true };

    public BattleCharacter BattleCharacter { get; init; } = null!;
    public bool TriggerResult { get; init; }
}
