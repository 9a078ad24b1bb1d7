namespace Velto;

/// <inheritdoc cref="IStaminaAdjustmentData"/>
public class StaminaAdjustmentData : IStaminaAdjustmentData
{
    public string StaminaAdjustmentId { get; set; } = "";
    public List<string> QuestIds { get; set; } = [];
    public int Adjustment { get; set; }
    public ITermData? Term { get; set; }
    public StaminaAdjustmentType StaminaAdjustmentType { get; set; }

    public StaminaAdjustmentData() { }

    public StaminaAdjustmentData(IStaminaAdjustmentData? source)
    {
        if (source is null)
            return;
        StaminaAdjustmentId = source.StaminaAdjustmentId;
        QuestIds = source.QuestIds;
        Adjustment = source.Adjustment;
        Term = new TermData(source.Term);
        StaminaAdjustmentType = source.StaminaAdjustmentType;
    }
}
