using static Velto.GameState;

namespace Velto;

/// <summary>The prices of all that can be bought, grown or drawn.</summary>
public class ConsumptionDataManager : AbsCachedDictionaryDataManager<string, IConsumptionSetData>
{
    public ConsumptionDtoConverter Converter { get; } = new();

    /// <summary>All costs of one kind, also those of sets within the set.</summary>
    public List<IConsumptionData>? FindTargetConsumptionTypeFromSet(IConsumptionSetData? set, ConsumptionType type) =>
        set is not { Consumptions.Length: > 0 } || type == ConsumptionType.SET
            ? null
            :
            [
                .. set.Consumptions.SelectMany(cost =>
                    cost.ConsumptionType == ConsumptionType.SET ? FindTargetConsumptionTypeFromSet(cost.ConsumptionSet, type) ?? []
                    : cost.ConsumptionType == type ? [cost]
                    : Enumerable.Empty<IConsumptionData>()
                ),
            ];

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        master.OnConsumptionSetMasterChanged += ClearCachedData;
        master.OnItemMasterChanged += ClearCachedData;
    }

    protected override Dictionary<string, IConsumptionSetData> LoadData() =>
        ById(Rows.ConsumptionSetMasterMap.Values, Converter.ConvertConsumptionSetMasterResponse, static set => set.SetId);
}
