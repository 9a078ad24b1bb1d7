using static Velto.GameState;

namespace Velto;

/// <summary>The player's items: what they are good for, selling and using them.</summary>
public class ItemWork : BaseWork
{
    Dictionary<ItemCategory, List<IUserItemData>> _items = [];

    public List<ItemListItemData> ExchangeItemList => List(ItemCategory.EXCHANGE);
    public List<ItemListItemData> MaterialItemList => List(ItemCategory.MATERIAL);
    public List<ItemListItemData> FragmentItemList => List(ItemCategory.FRAGMENT);
    public List<ItemListItemData> InstantItemList => List(ItemCategory.INSTANT);

    /// <summary>Of the last sale.</summary>
    public ItemSellResult? ItemSellResult { get; private set; }
    public ItemUseResult? ItemUseResult { get; private set; }
    public UserPointData? CurrentGold => Works.UserPointDataManager.GetData(PointType.GOLD);
    public UserPointData? StaminaPointData => Works.UserPointDataManager.GetData(PointType.STAMINA);
    public int CurrentStaminaValue => StaminaPointData is { } stamina ? Works.UserPointDataManager.GetStamina(stamina) : 0;

    List<ItemListItemData> List(ItemCategory category) =>
        [
            .. (_items.GetValueOrDefault(category) ?? [])
                .OrderBy(static item => item.Order)
                .Select(static item => new ItemListItemData(item, 0)),
        ];

    void SetItemList() => _items = Works.UserItemDataManager.GetCategoryUserItemListMap();

    public void Init(OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        _isInit = true;
        ExecuteItemCheck(onFail, onMissionComplete);
    }

    /// <summary>The server buys back what has expired. Whoever asked waits until the Work is idle.</summary>
    public void ExecuteItemCheck(OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        var before = GetCurrentGold();
        var (succeeded, failed) = Execute<int>(
            price =>
            {
                if (price != 0)
                    ItemSellResult = new() { BeforeGold = before, AfterGold = GetCurrentGold() };
                SetItemList();
            },
            null,
            onFail
        );
        Calls.ItemUserApiConnection.ExecuteCheck(succeeded, failed, onMissionComplete);
    }

    public void ExecuteItemSell(string itemId, int count, Action? onComplete, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        var before = GetCurrentGold();
        var (succeeded, failed) = Execute(
            () =>
            {
                ItemSellResult = new() { BeforeGold = before, AfterGold = GetCurrentGold() };
                SetItemList();
            },
            onComplete,
            onFail
        );
        Calls.ItemUserApiConnection.ExecuteSell(itemId, count, _ => succeeded(), failed, onMissionComplete);
    }

    public void ExecuteItemUse(string itemId, Action? onComplete, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        var before = CurrentStaminaValue;
        var (succeeded, failed) = Execute<int>(
            stamina =>
            {
                var left = Works.UserItemDataManager.GetData(itemId)?.Quantity ?? 0;
                ItemUseResult = new()
                {
                    BeforeQuantity = left + 1,
                    AfterQuantity = left,
                    BeforeStamina = before,
                    AfterStamina = stamina,
                };
                SetItemList();
            },
            onComplete,
            onFail
        );
        Calls.ItemUserApiConnection.ExecuteUse(itemId, (_, stamina) => succeeded(stamina), failed, onMissionComplete);
    }

    // ---- what an item would do; stamina can rise above its maximum

    public int GetExpectedAfterStamina(IItemData item)
    {
        if (item is { Category: ItemCategory.INSTANT, EffectType: ItemEffectType.STAMINA_HALF })
            return GetStaminaAfterHalfRecovery();
        if (item is { Category: ItemCategory.INSTANT, EffectType: ItemEffectType.STAMINA_FULL })
            return GetStaminaAfterFullRecovery();
        Log.Error("not recovery item");
        return 0;
    }

    public int GetStaminaAfterFullRecovery() => CurrentStaminaValue + (StaminaPointData?.Max ?? 0);

    public int GetStaminaAfterHalfRecovery() => CurrentStaminaValue + (StaminaPointData?.Max ?? 0) / 2;

    /// <summary>Open quests in which the item can be found.</summary>
    public List<QuestListItemData> GetItemDropQuests(string[]? questIds) =>
        [
            .. (questIds ?? [])
                .Select(Works.UserQuestDataManager.GetData)
                .OfType<IQuestData>()
                .Where(Works.UserQuestDataManager.IsOpenQuest)
                .Select(Works.QuestWork.CreateQuestCellDataFromQuestData),
        ];
}
