namespace Velto;

/// <summary>Whether a condition holds, and who made it so; nobody when it names none. A value, since it is asked for in every frame.</summary>
public readonly record struct AiTriggerResult(BattleCharacter? BattleCharacter, bool TriggerResult)
{
    internal static readonly AiTriggerResult Not = new(null, false),
        Nobody = new(null, true);
}
