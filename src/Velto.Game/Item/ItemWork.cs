using static Velto.GameState;

namespace Velto;

/// <summary>The player's items: what they are good for, selling and using them.</summary>
public class ItemWork : BaseWork
{
    Dictionary<ItemCategory, List<IUserItemData>> _items = [];

    // What the player had before the running call.
    int _sellBeforeGold,
        _useBeforeStamina;

    public List<ItemListItemData> ExchangeItemList => GetItemListItemDataList(ItemCategory.EXCHANGE);
    public List<ItemListItemData> MaterialItemList => GetItemListItemDataList(ItemCategory.MATERIAL);
    public List<ItemListItemData> FragmentItemList => GetItemListItemDataList(ItemCategory.FRAGMENT);
    public List<ItemListItemData> InstantItemList => GetItemListItemDataList(ItemCategory.INSTANT);

    /// <summary>Of the last sale.</summary>
    public ItemSellResult? ItemSellResult { get; private set; }
    public ItemUseResult? ItemUseResult { get; private set; }
    public UserPointData? CurrentGold => Works.UserPointDataManager.GetData(PointType.GOLD);
    public UserPointData? StaminaPointData => Works.UserPointDataManager.GetData(PointType.STAMINA);
    public int CurrentStaminaValue => StaminaPointData is { } stamina ? Works.UserPointDataManager.GetStamina(stamina) : 0;

    List<ItemListItemData> GetItemListItemDataList(ItemCategory category) =>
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
        _sellBeforeGold = GetCurrentGold();
        Calls.ItemUserApiConnection.ExecuteCheck(ExecuteItemCheckAfterTask, Begin(onFail), onMissionComplete);
    }

    /// <summary>What was bought back when the bag was opened last, because its time was over.</summary>
    public List<string> ExpiredItems { get; private set; } = [];

    /// <param name="price">The player's gold after it; 0 when nothing had expired.</param>
    void ExecuteItemCheckAfterTask(int price) =>
        Finish(() =>
        {
            ExpiredItems =
            [
                .. (User.itemCheck?.list ?? []).Select(static item =>
                    RewardListItem.WithQuantity(Works.ItemDataManager.GetData(item.item_id)?.Name ?? "", item.quantity)
                ),
            ];
            if (price != 0)
                ItemSellResult = new() { BeforeGold = _sellBeforeGold, AfterGold = price };
            SetItemList();
        });

    public void ExecuteItemSell(string itemId, int count, Action? onComplete, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        _sellBeforeGold = GetCurrentGold();
        Calls.ItemUserApiConnection.ExecuteSell(
            itemId,
            count,
            gold =>
            {
                ExecuteItemSellAfterTask(gold);
                onComplete?.Invoke();
            },
            Begin(onFail),
            onMissionComplete
        );
    }

    void ExecuteItemSellAfterTask(int gold) =>
        Finish(() =>
        {
            ItemSellResult = new() { BeforeGold = _sellBeforeGold, AfterGold = gold };
            SetItemList();
        });

    public void ExecuteItemUse(string itemId, Action? onComplete, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        _useBeforeStamina = CurrentStaminaValue;
        Calls.ItemUserApiConnection.ExecuteUse(
            itemId,
            (used, stamina) =>
            {
                ExecuteItemUseAfterTask(used, stamina);
                onComplete?.Invoke();
            },
            Begin(onFail),
            onMissionComplete
        );
    }

    void ExecuteItemUseAfterTask(string itemId, int afterStamina) =>
        Finish(() =>
        {
            var left = Works.UserItemDataManager.GetData(itemId)?.Quantity ?? 0;
            ItemUseResult = new()
            {
                BeforeQuantity = left + 1,
                AfterQuantity = left,
                BeforeStamina = _useBeforeStamina,
                AfterStamina = afterStamina,
            };
            SetItemList();
        });

    // ---- what an item would do; stamina can rise above what time brings back

    public int GetExpectedAfterStamina(IItemData item)
    {
        if (item is { Category: ItemCategory.INSTANT, EffectType: ItemEffectType.STAMINA_HALF })
            return GetStaminaAfterHalfRecovery();
        if (item is { Category: ItemCategory.INSTANT, EffectType: ItemEffectType.STAMINA_FULL })
            return GetStaminaAfterFullRecovery();
        Log.Error("not recovery item");
        return 0;
    }

    public int GetStaminaAfterFullRecovery() => After(StaminaPointData?.Max ?? 0);

    public int GetStaminaAfterHalfRecovery() => After((StaminaPointData?.Max ?? 0) / 2);

    /// <summary>What nobody can hold is lost.</summary>
    int After(int gained) => Math.Min(CurrentStaminaValue + gained, VeltoCommonSetting.user.MAX_STAMINA);

    /// <summary>Quests in which the item can be found. One that has its hours also stands there outside of them, and says when it opens.</summary>
    public List<QuestListItemData> GetItemDropQuests(string[]? questIds) =>
        [
            .. (questIds ?? [])
                .Select(Works.UserQuestDataManager.GetData)
                .OfType<IQuestData>()
                .Where(Works.UserQuestDataManager.IsOpenQuest)
                .Select(Works.QuestWork.CreateQuestCellDataFromQuestData),
        ];
}
