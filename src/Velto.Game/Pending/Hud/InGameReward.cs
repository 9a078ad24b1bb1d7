namespace Velto;

// The rewards in the footer: not built yet, and the battle goes on without.
public class InGameReward : InGameViewModuleBase
{
    public void UpdateReward() { }
}
