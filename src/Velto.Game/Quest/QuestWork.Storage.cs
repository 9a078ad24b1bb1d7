using static Velto.GameState;

namespace Velto;

public partial class QuestWork
{
    /// <summary>Who may join the player's battles.</summary>
    public AutoMatchingType GetDefaultAutoMatchingState() =>
        VeltoUserDataStorageUtility.GetStorage<QuestAutoMatchingData>(VeltoMachineStorageKey.QUEST_AUTO_MATCHING)?.autoMatchingType
        ?? AutoMatchingType.OPEN;

    public void SaveAutoMatchingState(AutoMatchingType autoMatchingType) =>
        VeltoUserDataStorageUtility.SaveStorage(
            VeltoMachineStorageKey.QUEST_AUTO_MATCHING,
            new QuestAutoMatchingData { autoMatchingType = autoMatchingType }
        );

    public QuestStorageData LoadQuestStorageData() =>
        VeltoUserDataStorageUtility.GetStorage<QuestStorageData>(VeltoUserDataStorageKey.QUEST) ?? new();

    public void SaveQuestStorageData(QuestStorageData data) => VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.QUEST, data);

    void Change(Action<QuestStorageData> change)
    {
        var data = LoadQuestStorageData();
        change(data);
        SaveQuestStorageData(data);
    }

    public string? GetLastOpenQuestId() => LoadQuestStorageData().lastOpenQuestId;

    public void SaveLastOpenQuestId(string? lastOpenQuestId) => Change(data => data.lastOpenQuestId = lastOpenQuestId);

    public bool GetAutoMatchingInfoPopupHidden(AutoMatchingType type) => LoadQuestStorageData().GetAutoMatchingTypeHidden(type);

    public void SaveAutoMatchingInfoPopupHidden(AutoMatchingType type, bool hidden) =>
        Change(data => data.SetAutoMatchingTypeHidden(type, hidden));

    public bool IsShortcutActive() => LoadQuestStorageData().isShortcutActive;

    public void SaveShortcutActive(bool isShortcutActive) => Change(data => data.isShortcutActive = isShortcutActive);

    public TargetMapData? GetLastTargetMapData() => Works.MapDataManager.CreateTargetMapData(LoadQuestStorageData().lastMapData);

    public void SaveTargetMapData(ITargetMapData targetMapData) =>
        Change(data => data.lastMapData = Works.MapDataManager.CreateLastMapData(targetMapData));
}
