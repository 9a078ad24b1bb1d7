namespace Velto;

// The player's placing in a hunt: not built yet, and the battle goes on without.
public class InGameHuntMyRank : InGameViewModuleBase
{
    public void Init() { }

    public void Show() { }

    public void Hide() { }
}
