namespace Velto;

public class OutGameSceneSettings
{
    /// <summary>The content to begin with; null is the home screen.</summary>
    public ContentChangeEvent? firstContentChangeEvent;
}
