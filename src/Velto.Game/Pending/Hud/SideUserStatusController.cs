namespace Velto;

// The other enemies: not built yet, and the battle goes on without.
public class SideUserStatusController : InGameViewModuleBase
{
    public void Show() { }

    public void Hide() { }

    public void OnWaveStart() { }

    public void UpdateVisibleStatus() { }

    public void OnChangeMyTarget(bool isInstant) { }

    public void OnAttackedMyUser(string executer) { }

    public void ShowChangeHpEffectText(string charaId, int hp) { }
}
