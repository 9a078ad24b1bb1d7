namespace Velto;

public class TitleSceneSettings
{
    /// <summary>Asks at once whether everything is to be downloaded.</summary>
    public bool isDLAll;
}
