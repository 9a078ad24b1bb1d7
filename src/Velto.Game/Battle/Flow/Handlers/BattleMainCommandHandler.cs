using Velto.InGame;

namespace Velto;

/// <summary>Shows the commands of ordinary quests, the only battles that play on for a player who has put the game down.</summary>
public class BattleMainCommandHandler : BaseCommandHandler
{
    public override async Routine OnStartWaveEvent(StartWaveEventCommand command)
    {
        await base.OnStartWaveEvent(command);
        if (command.IsDone && Controller.IsCompleteStartup)
            Controller.ForceAutoMode();
    }
}
