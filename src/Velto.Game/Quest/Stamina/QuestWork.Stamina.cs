using static Velto.GameState;

namespace Velto;

public partial class QuestWork
{
    public IUserPointData? GetUserStaminaData() => Works.UserPointDataManager.GetData(PointType.STAMINA);

    public int GetUserCurrentStamina() => GetUserStaminaData() is { } stamina ? Works.UserPointDataManager.GetStamina(stamina) : 0;

    public int GetUserMaxStamina() => GetUserStaminaData()?.Max ?? 0;

    public bool IsStaminaShort(IQuestData quest, int currentWaveIndex, BattleJoinType battleJoinType) =>
        GetUserCurrentStamina() < Works.UserQuestDataManager.GetConsumeStamina(quest, currentWaveIndex, battleJoinType);

    public IUserStoneData GetUserStoneData() => Works.UserStoneDataManager.GetUserStone();

    public bool CheckStaminaRecoverableByStone() =>
        Works.UserStoneDataManager.GetCurrentStone(StonePointType.ALL) >= VeltoCommonSetting.user.STAMINA_RECOVERY_STONE_COST;

    public List<QuestStaminaRecoveryItemData> GetStaminaRecoveryItemDataList() =>
        Works
            .ItemDataManager.GetStaminaRecoveryItems()
            .ConvertAll(static item => new QuestStaminaRecoveryItemData
            {
                StaminaRecoveryItem = item,
                StaminaRecoveryUserItem = Works.UserItemDataManager.GetData(item.ItemId),
            });

    public bool CheckHasRecoveryItem() =>
        GetStaminaRecoveryItemDataList().Exists(static item => item.StaminaRecoveryUserItem is { Quantity: > 0 });

    public IItemData? GetKeyItem(string? itemId) => Works.ItemDataManager.GetData(itemId);

    public IUserItemData? GetUserKeyItem(string? itemId) => Works.UserItemDataManager.GetData(itemId);

    public void ExecuteUseRecoveryItem(string itemId, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.ItemUserApiConnection.ExecuteUse(itemId, (_, _) => Finish(onSuccess: onSuccess), Begin(onFail), onMissionComplete);

    public void ExecuteUseRecoveryStone(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.ShopUserApiConnection.ExecuteShopRecoverStamina(() => Finish(onSuccess: onSuccess), Begin(onFail), onMissionComplete);

    public int GetCurrentUserDeckIndex() => Works.UserDeckDataManager.CurrentDeckIndex;

    public IUserDeckData[] GetUserDeckList() => [.. Works.UserDeckDataManager.GetAllDataList()];
}
