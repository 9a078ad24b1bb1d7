namespace Velto;

/// <summary>Clouds above the land, with a place under them for their shadows.</summary>
public class MapClouds : Component
{
    [Scene]
    SceneObject _shadows;

    public SceneObject Shadows => _shadows;
}
