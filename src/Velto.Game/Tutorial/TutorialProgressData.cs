namespace Velto;

/// <summary>A step of the tutorial.</summary>
public class TutorialProgressData
{
    public string tutorialId = "";
    public string questId = "";
    public int order;
    public bool isForce;
    public TutorialProgress progress;
}
