namespace Velto;

/// <summary>A screen has finished a step of the tutorial by itself.</summary>
public class FinishTutorialProgressEvent
{
    public TutorialProgress progress;
}
