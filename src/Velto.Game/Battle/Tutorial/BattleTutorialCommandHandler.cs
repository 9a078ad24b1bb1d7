using Velto.InGame;

namespace Velto;

/// <summary>Shows the commands of a battle that teaches.</summary>
public class BattleTutorialCommandHandler : BaseCommandHandler
{
    // In a lesson no command wakes the enemies: it may have something to say first.
    protected override Routine BeginFight()
    {
        BattleWork.StartAi();
        return base.BeginFight();
    }
}
