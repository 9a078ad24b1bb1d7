namespace Velto;

// The other players: not built yet, and the battle goes on without.
public class PlayerPartyOverview : InGameViewModuleBase
{
    public void Init() { }

    public void Show() { }

    public void Hide() { }

    public void UpdateLevelSync() { }
}
