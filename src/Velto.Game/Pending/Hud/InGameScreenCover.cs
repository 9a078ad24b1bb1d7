namespace Velto;

// The cover behind the HUD: not built yet, and the battle goes on without.
public class InGameScreenCover : InGameViewModuleBase
{
    public void CoverDisplay(Color color, float startTime, float stayTime, float outTime, Action? onComplete) => onComplete.SafeInvoke();
}
