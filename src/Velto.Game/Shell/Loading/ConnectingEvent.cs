namespace Velto;

/// <summary>Shows or hides the small sign that the game talks to its server.</summary>
public class ConnectingEvent
{
    public LoadingActionType actionType;
    public Action? onTransitionCompleted;
}
