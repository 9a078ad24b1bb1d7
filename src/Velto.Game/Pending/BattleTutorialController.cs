namespace Velto;

// Until battles have a picture, a page stands for those of the first day.
public partial class BattleTutorialController : BaseBattleController
{
    public void SetTutorialProgress(TutorialProgress progress)
    {
        Object.Parent!.AddChild<StandInPage>().Setup(progress);
        PublishLoadingEndEvent();
    }
}
