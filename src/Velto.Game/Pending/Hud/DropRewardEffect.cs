namespace Velto;

// The flight of a reward: not built yet, and the battle goes on without.
public class DropRewardEffect : InGameViewModuleBase
{
    public void Execute() { }
}
