namespace Velto;

// The player's score in a hunt: not built yet, and the battle goes on without.
public class InGameHuntMyScore : InGameViewModuleBase
{
    public void Init() { }

    public void Show() { }

    public void Hide() { }
}
