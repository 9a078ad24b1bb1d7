namespace Velto;

public abstract partial class BaseBattleController : BaseController
{
    public void BlurBgTargetSourceChange(SceneObject source) =>
        Publish(new BlurBgTargetSourceChangeEvent { targetSourceRoots = [source.Parent ?? source, source] });
}
