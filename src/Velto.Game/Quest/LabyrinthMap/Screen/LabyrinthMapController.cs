namespace Velto;

/// <summary>Fetches a labyrinth's map, and does what is asked for on it.</summary>
public class LabyrinthMapController : LabyrinthMapControllerBase
{
    public LabyrinthMapWork LabyrinthMapWork => LabyrinthMapWork.Instance;

    public LabyrinthMapViewModel? LabyrinthMapVM => LabyrinthMapViewModelManager.Last;

    protected override async Routine OnLoadContent()
    {
        var schedules = WorkManager.EventScheduleDataManager;
        var scheduleId = (LabyrinthMapVM?.InitSubContentData as TargetLabyrinthMapData)?.EventScheduleId ?? "";
        if (schedules.GetData(scheduleId) is not { } schedule || !schedules.IsOpenEventWithTerm(schedule))
        {
            SayThatItIsOver();
            return;
        }
        var (isAnswered, map) = await Ask<LabyrinthMapDisplayData>(
            (done, fail) => LabyrinthMapWork.ExecuteGetLabyrinthMapData(scheduleId, done, fail, OnMissionComplete)
        );
        if (isAnswered)
            LabyrinthMapVM?.MapDisplayData = map;
    }

    void SayThatItIsOver() =>
        PublishSimplePopup(
            static (_, popup) =>
            {
                popup.BodyText = I18nHelper.Get("EVENT_FINISHED");
                popup.ButtonType = PopupFooterButtonType.OK;
                popup.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
            },
            onClose: _ => BackToHome()
        );

    protected override void StartLabyrinthQuest(LabyrinthMapViewModel viewModel, IQuestData? quest)
    {
        if (quest is not null)
            Publish(new QuestStartRequestEvent { quest = quest, callback = static _ => { } });
    }

    protected override void ShowLabyrinthFriendPopup(LabyrinthMapViewModel viewModel, List<IFriendData>? friends) =>
        PopupRequests.PublishPopup<LabyrinthFriendPopupViewModel>(
            Kernel,
            (popup, frame) =>
            {
                popup.FriendList = friends;
                frame.ButtonType = PopupFooterButtonType.CLOSE;
                frame.Title = I18nHelper.Get("LABYRINTH_MAP_FRIEND_POPUP");
            }
        );

    protected override void ReadNewOpen(LabyrinthMapViewModel viewModel) =>
        viewModel.MapDisplayData = LabyrinthMapWork.GetReadNewOpenData(viewModel.MapDisplayData);

    protected override void ShowHowToPlayLabyrinth(LabyrinthMapViewModel viewModel) =>
        this.ShowNews(VeltoConfig.LABYRINTH_NOTICE_ID, "", I18nHelper.Get("LABYRINTH_NOTICE_TITLE"));

    protected override void ContentBack(ContentViewModel viewModel) => BackToHome();
}
