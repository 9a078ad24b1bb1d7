namespace Velto;

// The log: not built yet, and the battle goes on without.
public class InGameBattleLog : InGameViewModuleBase
{
    public void Hide(bool disable) { }
}
