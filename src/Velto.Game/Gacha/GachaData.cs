namespace Velto;

/// <inheritdoc cref="IGachaData"/>
public class GachaData : IGachaData
{
    public string GachaId { get; set; } = "";
    public GachaDrawType DrawType { get; set; }
    public string Name { get; set; } = "";
    public GachaLabelType[]? Labels { get; set; }
    public IConsumptionSetData GachaConsumption { get; set; } = null!;
    public IGachaDiscountData? Discount { get; set; }
    public IGachaExecuteLimitData? ExecuteLimit { get; set; }
    public ITermData? Term { get; set; }
    public int DrawCount { get; set; }
    public int MaxDrawCount { get; set; }
    public bool Disappear { get; set; }
    public GachaBonusData[]? Bonuses { get; set; }
    public string Description { get; set; } = "";

    public GachaData() { }

    public GachaData(IGachaData? source)
    {
        if (source is null)
            return;
        GachaId = source.GachaId;
        DrawType = source.DrawType;
        Name = source.Name;
        Labels = source.Labels is { Length: > 0 } ? [.. source.Labels] : null;
        GachaConsumption = new ConsumptionSetData(source.GachaConsumption);
        Discount = new GachaDiscountData(source.Discount);
        ExecuteLimit = new GachaExecuteLimitData(source.ExecuteLimit);
        Term = source.Term is null ? null : new TermData(source.Term);
        DrawCount = source.DrawCount;
        MaxDrawCount = source.MaxDrawCount;
        Disappear = source.Disappear;
        Bonuses = source.Bonuses;
        Description = source.Description;
    }

    public override string ToString() =>
        $"[GachaData: GachaId={GachaId}, DrawType={DrawType}, Name={Name}, Labels={GachaLabels.ToText(Labels)}, "
        + $"GachaConsumption={GachaConsumption}, Discount={Discount}, ExecuteLimit={ExecuteLimit}, Term={Term}, "
        + $"DrawCount={DrawCount}, MaxDrawCount={MaxDrawCount}]";
}
