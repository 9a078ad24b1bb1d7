namespace Velto;

/// <summary>Names the objects whose cameras are blurred.</summary>
public class BlurBgTargetSourceChangeEvent
{
    public required SceneObject[] targetSourceRoots;
}
