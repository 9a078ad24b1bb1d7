namespace Velto;

/// <summary>A flat icon and the point in the depth that it stands for.</summary>
public class SyncInfo
{
    public required SceneObject source3D;
    public required SceneObject target2D;
}
