namespace Velto;

public partial class DropReward : InGameViewModuleBase
{
    public void ShowReward(Vector3 pos, IReward[]? rewards) => Log.Warn("Drop boxes are not built yet.");

    public void Reset() => Object.DestroyChildren();
}
