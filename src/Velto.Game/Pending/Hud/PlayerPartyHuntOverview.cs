namespace Velto;

// The other hunters: not built yet, and the battle goes on without.
public class PlayerPartyHuntOverview : InGameViewModuleBase
{
    public void Init() { }

    public void Show() { }

    public void Hide() { }
}
