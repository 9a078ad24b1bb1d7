namespace Velto;

/// <summary>Asks whether a feature's tutorial is still to be shown.</summary>
public class TutorialFirstTimeCheckData
{
    public TutorialProgress progress;
    public Action<bool>? onValidate;
}
