namespace Velto;

public abstract partial class BaseBattleController : BaseController
{
    public void BlurBgTargetSourceChange(SceneObject source) => throw new NotImplementedException();
}
