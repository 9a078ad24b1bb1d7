namespace Velto;

// A boss's panel: not built yet, and the battle goes on without.
public class InGameBossUserStatus : InGameViewModuleBase
{
    public void Show() { }

    public void Hide() { }

    public void OnAttackedMyUser(string executer) { }
}
