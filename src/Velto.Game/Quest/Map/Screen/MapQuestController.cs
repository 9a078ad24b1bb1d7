namespace Velto;

/// <summary>Lists the quests of the town that was tapped. It hears the map only: the shortcut has a list of its own.</summary>
public class MapQuestController : MapQuestControllerBase
{
    static QuestWork Work => WorkManager.QuestWork;

    public MapQuestViewModel? MapQuest => MapQuestViewModelManager.Last;

    protected override void SetupEvent()
    {
        OnEvent<MapOpenQuestEvent>().Subscribe(OpenQuestEvent);
        OnEvent<MapContentBackEvent>().Subscribe(BackQuestEvent);
    }

    void OpenQuestEvent(MapOpenQuestEvent? eventData)
    {
        if (eventData?.TargetMapData is not { } target || MapQuest is not { } panel)
            return;
        Work.Init();
        if (target.MapContentType != MapContentType.QUEST)
            return;
        panel.LastOpenQuestId = Work.GetLastOpenQuestId();
        panel.QuestDataList = Work.GetCityQuests(target.TargetCity);
        panel.CityData = WorkManager.MapWork.GetCityDataById(target.TargetCity);
        // Last: the view reads the lists when it hears of the target.
        panel.TargetMapEventData = target;
    }

    void BackQuestEvent(MapContentBackEvent eventData) => MapQuest?.ContentBack = true;

    protected override void ClickQuestBackButton(QuestViewModel viewModel) => Publish(new MapCloseQuestEvent());

    protected override void OnStartQuestSuccess(QuestStartSuccessData successData)
    {
        base.OnStartQuestSuccess(successData);
        if (successData?.QuestData is { } quest)
            Work.SaveLastOpenQuestId(quest.QuestId);
    }
}
