namespace Velto;

/// <summary>Something that players reach over a long time.</summary>
[Spare]
public interface IAchievementData
{
    string AchievementId { get; }
    AchievementType Type { get; }
    string Name { get; }
    string Description { get; }
    long Time { get; }
    IAchievementPhaseData[] Phases { get; }
}
