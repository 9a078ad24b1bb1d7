namespace Velto;

/// <summary>A condition for an enemy's change of state, with the fighters that it looks at.</summary>
public interface IEnemyTriggerData : ICommonTriggerData
{
    EnemyAiTrigger Type { get; }
    int Value { get; }
    string? Id { get; }
    BattleCharacter[]? TargetCharacters { get; }
}
