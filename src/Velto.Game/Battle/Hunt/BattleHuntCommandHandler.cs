using Velto.InGame;

namespace Velto;

/// <summary>Shows the commands of a hunt.</summary>
public class BattleHuntCommandHandler : BaseCommandHandler
{
    public Routine OnHuntContinue(HuntContinueCommand command) => ExecuteHuntContinueCommand(command);

    public Routine OnHuntInitCompleteEvent(HuntInitCompleteEventCommand command) => ExecuteAndCompleteCommand(command);
}
