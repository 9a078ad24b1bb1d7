namespace Velto;

/// <summary>Where the debug menu leads.</summary>
public class HeaderDebugMenuData
{
    public Action? onClickToIngame;

    /// <summary>Takes the story's id.</summary>
    public Action<string>? onClickToADV;

    /// <summary>Takes world, region and city with slashes between them.</summary>
    public Action<string>? onClickToQuest;
    public Action? onClickToLabyrinthMap;
}
