#nullable disable
namespace Velto;

/// <summary>Whether a condition holds, and who made it so; nobody when it names none.</summary>
public class AiTriggerResult
{
    public BattleCharacter BattleCharacter { get; set; }
    public bool TriggerResult { get; set; }
}
