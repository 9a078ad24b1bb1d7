namespace Velto;

// The gauges over one head: not built yet, and the battle goes on without.
public class InGameFieldUserStatus : InGameViewModuleBase
{
    public void OnSpRegenerate(bool isGrowing) { }

    public void ChainOnKpShortage() { }

    public void SuccessQuick(string battleCharaId) { }
}
