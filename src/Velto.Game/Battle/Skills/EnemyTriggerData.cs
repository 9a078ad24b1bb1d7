/*
 * Holds the condition of an enemy's trigger as plain settable data, with a constructor that takes
 * the values over from any other IEnemyTriggerData.
 */
namespace Velto;

/// <inheritdoc cref="IEnemyTriggerData"/>
public class EnemyTriggerData : IEnemyTriggerData
{
    public EnemyAiTrigger Type { get; set; }
    public TriggerTarget Target { get; set; }
    public int Value { get; set; }
    public SkillEffectType BattleStatus { get; set; }
    public string? Id { get; set; }
    public BattleCharacter[]? TargetCharacters { get; set; }

    public EnemyTriggerData() { }

    /// <summary>
    /// A null source is allowed and leaves the defaults. TargetCharacters is assigned without
    /// cloning the array, so a change to its elements can show in both objects.
    /// </summary>
    public EnemyTriggerData(IEnemyTriggerData? source)
    {
        if (source is null)
            return;
        Type = source.Type;
        Target = source.Target;
        Value = source.Value;
        BattleStatus = source.BattleStatus;
        Id = source.Id;
        TargetCharacters = source.TargetCharacters;
    }
}
