namespace Velto;

/// <summary>A draw: one button of a draw offer.</summary>
public interface IGachaData
{
    string GachaId { get; }
    GachaDrawType DrawType { get; }
    string Name { get; }
    GachaLabelType[]? Labels { get; }
    IConsumptionSetData GachaConsumption { get; }
    IGachaDiscountData? Discount { get; }
    IGachaExecuteLimitData? ExecuteLimit { get; }
    ITermData? Term { get; }
    int DrawCount { get; }
    int MaxDrawCount { get; }
    bool Disappear { get; }
    GachaBonusData[]? Bonuses { get; }
    string Description { get; }
}
