namespace Velto;

/// <inheritdoc cref="ISkillFlashAdjustmentData"/>
public class SkillFlashAdjustmentData : ISkillFlashAdjustmentData
{
    public string SkillFlashAdjustmentId { get; set; } = "";
    public List<string> QuestIds { get; set; } = [];
    public int Adjustment { get; set; }
    public ITermData? Term { get; set; }

    public SkillFlashAdjustmentData() { }

    public SkillFlashAdjustmentData(ISkillFlashAdjustmentData? source)
    {
        if (source is null)
            return;
        SkillFlashAdjustmentId = source.SkillFlashAdjustmentId;
        QuestIds = source.QuestIds;
        Adjustment = source.Adjustment;
        Term = new TermData(source.Term);
    }
}
