namespace Velto;

// Until the lessons can be played on the screen, a page stands for their battles there.
public partial class BattleTutorialController
{
    bool ShowPageInstead()
    {
        if (Object.Parent?.Get<InGameScene>() is not { } scene)
            return false;
        scene.Object.AddChild<StandInPage>().Setup(CurrentProgress);
        PublishLoadingEndEvent();
        var works = ServiceContainer.WorkManager;
        if (works.UserQuestDataManager.GetData(works.TutorialWork.GetQuestIdByProgress(CurrentProgress))?.BgmId is { Length: > 0 } music)
            AssetHelper.LoadAndPlayBGM(music, null);
        return true;
    }
}
