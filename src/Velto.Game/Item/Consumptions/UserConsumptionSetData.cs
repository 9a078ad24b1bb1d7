namespace Velto;

/// <inheritdoc cref="IUserConsumptionSetData"/>
public class UserConsumptionSetData : ConsumptionSetData, IUserConsumptionSetData
{
    public bool IsSatisfied { get; set; }
    public IUserConsumptionData[]? UserConsumptions { get; set; }

    public UserConsumptionSetData() { }

    public UserConsumptionSetData(IUserConsumptionSetData? source)
        : base(source)
    {
        if (source is null)
            return;
        IsSatisfied = source.IsSatisfied;
        UserConsumptions = [.. source.UserConsumptions?.Select(each => new UserConsumptionData(each)) ?? []];
    }

    public UserConsumptionSetData(IConsumptionSetData? source)
        : base(source) =>
        UserConsumptions = source is null ? null : [.. source.Consumptions?.Select(each => new UserConsumptionData(each)) ?? []];

    public int ConsumeLimit => IsSatisfied && UserConsumptions is { Length: > 0 } costs ? costs.Min(cost => cost.ConsumeLimit) : 0;
}
