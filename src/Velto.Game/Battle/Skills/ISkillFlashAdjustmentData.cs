namespace Velto;

/// <summary>Skill flashes come more often in some quests for a while.</summary>
public interface ISkillFlashAdjustmentData
{
    string SkillFlashAdjustmentId { get; }
    List<string> QuestIds { get; }
    int Adjustment { get; }
    ITermData? Term { get; }
}
