namespace Velto;

/// <summary>Pages of tips.</summary>
public class TutorialTipsPoupData
{
    public string title = "";
    public Action? onClose;
    public string[] imagePaths = [];
}
