namespace Velto;

/// <summary>A battle of the tutorial is over.</summary>
public class ExitBattleTutorialEvent
{
    public TutorialProgress progress;
}
