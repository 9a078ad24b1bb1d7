namespace Velto;

// The player's cards: not built yet, and the battle goes on without.
public class InGameMyUserStatus : InGameViewModuleBase
{
    public void Init() { }

    public void Show() { }

    public void Hide() { }

    public void OnSpRegenerate(bool isGrowing) { }

    public void Damaged(CameraShakeState state) { }

    public void ShowChangeHpEffectText(string charaId, int hp) { }
}
