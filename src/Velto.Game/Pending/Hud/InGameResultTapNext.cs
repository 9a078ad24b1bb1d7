namespace Velto;

// The prompt to tap: not built yet, and the battle goes on without.
public class InGameResultTapNext : InGameViewModuleBase
{
    public void Show() { }

    public void Hide() { }
}
