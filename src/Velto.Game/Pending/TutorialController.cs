using static Velto.GameState;

namespace Velto;

public partial class TutorialController : TutorialControllerBase
{
    public override void Setup()
    {
        base.Setup();
        OnEvent<SetTutorialProgressEvent>().Subscribe(_ => TutorialVM?.Progress = Works.TutorialWork.GetNextForcedTutorialProgress());
    }

    // Until the first steps can be played, a new player goes straight to the menus.
    protected override void SwitchTutorialAfterTitle(TutorialViewModel viewModel)
    {
        viewModel.Progress = TutorialProgress.END;
        LoadOutGameScene();
    }
}
