namespace Velto;

// Until battles have a picture, a page stands for those of the first day.
public partial class BattleTutorialController : BaseBattleController
{
    public void SetTutorialProgress(TutorialProgress progress)
    {
        Object.Parent!.AddChild<StandInPage>().Setup(progress);
        PublishLoadingEndEvent();
        var works = ServiceContainer.WorkManager;
        if (works.UserQuestDataManager.GetData(works.TutorialWork.GetQuestIdByProgress(progress))?.BgmId is not { Length: > 0 } music)
            return;
        VeltoAudioManager.Instance.Load(
            music,
            VeltoAudioManager.AudioTag.INGAME,
            isThere =>
            {
                if (isThere && !IsDestroyed)
                    VeltoAudioManager.Instance.PlayBGM(music, true, 0.5f, 0.5f);
            }
        );
    }

    protected override void OnDestroyed() => VeltoAudioManager.Instance.Live?.Unload(VeltoAudioManager.AudioTag.INGAME);
}
