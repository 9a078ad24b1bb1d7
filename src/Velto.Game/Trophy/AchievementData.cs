namespace Velto;

/// <inheritdoc cref="IAchievementData"/>
[Spare]
public class AchievementData : IAchievementData
{
    public string AchievementId { get; set; } = "";
    public AchievementType Type { get; set; }
    public string Name { get; set; } = "";
    public string Description { get; set; } = "";
    public long Time { get; set; }
    public IAchievementPhaseData[] Phases { get; set; } = [];
}
