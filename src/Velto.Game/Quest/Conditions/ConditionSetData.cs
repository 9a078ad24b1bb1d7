namespace Velto;

/// <inheritdoc cref="IConditionSetData"/>
public class ConditionSetData : IConditionSetData
{
    public string SetId { get; set; } = "";
    public string Name { get; set; } = "";
    public OperandType Operand { get; set; }
    public IConditionData[]? Conditions { get; set; }

    public ConditionSetData() { }

    public ConditionSetData(IConditionSetData? source)
    {
        if (source is null)
            return;
        SetId = source.SetId;
        Name = source.Name;
        Operand = source.Operand;
        Conditions = source.Conditions is { Length: > 0 } ? [.. source.Conditions] : null;
    }
}
