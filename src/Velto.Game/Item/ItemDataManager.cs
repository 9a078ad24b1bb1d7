using static Velto.GameState;

namespace Velto;

/// <summary>All items that exist.</summary>
public class ItemDataManager : AbsCachedDictionaryDataManager<string, IItemData>
{
    public ItemDtoConverter Converter { get; } = new();

    public List<IItemData> GetStaminaRecoveryItems() => GetAllDataList().FindAll(item => item.Type == ItemType.STAMINA);

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnItemMasterChanged += ClearCachedData;

    protected override Dictionary<string, IItemData> LoadData() =>
        Rows
            .ItemMasterMap.Where(row => row.Key.Length > 0)
            .ToDictionary(row => row.Key, row => (IItemData)Converter.ConvertItemMasterResponse(row.Value)!);
}
