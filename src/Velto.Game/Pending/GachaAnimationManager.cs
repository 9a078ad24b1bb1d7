namespace Velto;

public partial class GachaAnimationManager
{
    public static GachaAnimationManager Instance { get; } = new();

    // Nothing to destroy as long as none can be made.
    public void DestroyGachaAnimation() { }
}
