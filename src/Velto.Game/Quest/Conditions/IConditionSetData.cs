namespace Velto;

/// <summary>Conditions that open something together.</summary>
public interface IConditionSetData
{
    string SetId { get; }
    string Name { get; }
    OperandType Operand { get; }
    IConditionData[]? Conditions { get; }
}
