namespace Velto;

/// <summary>One draw button: how many draws at which price.</summary>
public class GachaDisplayData
{
    public IUserGachaData UserGacha { get; set; } = null!;
    public IUserStepGachaSetGroupData? UserStepGacha { get; set; }
    public string GachaSetId { get; set; } = "";
    public PointType PointType { get; set; }
    public bool IsWithInTerm { get; set; }
    public bool IsGachaLimitClear { get; set; }
    public bool IsDiscount { get; set; }
    public bool IsFirstDiscount { get; set; }
    public bool IsConsumable { get; set; }
    public int BeforeDiscountQuantity { get; set; }
    public IUserConsumptionData? UserConsumption { get; set; }
    public GachaLabelType[]? DisplayLabels { get; set; }
    public IGachaExecuteLimitData? GachaLimit { get; set; }
    public int DisplayDrawCount { get; set; }
    public IUserItemData? UserItem { get; set; }
    public StepCount StepCount { get; set; } = null!;

    /// <summary>The same option for as many draws as the player has chosen; the page keeps its own.</summary>
    public GachaDisplayData WithDrawCount(int draws)
    {
        var chosen = (GachaDisplayData)MemberwiseClone();
        chosen.DisplayDrawCount = draws;
        return chosen;
    }

    public override string ToString() =>
        $"GachaSetId: {GachaSetId}, PointType: {PointType}, IsWithInTerm: {IsWithInTerm}, "
        + $"IsGachaLimitClear: {IsGachaLimitClear}, IsDiscount: {IsDiscount}, IsFirstDiscount: {IsFirstDiscount}, "
        + $"IsConsumable: {IsConsumable}, BeforeDiscountQuantity: {BeforeDiscountQuantity}, "
        + $"DisplayDrawCount: {DisplayDrawCount}";
}
