namespace Velto;

public partial class BattleTutorialController : BaseBattleController
{
    public void SetTutorialProgress(TutorialProgress progress) => throw new NotImplementedException();
}
