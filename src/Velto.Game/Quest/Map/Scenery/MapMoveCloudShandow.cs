namespace Velto;

/// <summary>Keeps a shadow under its cloud.</summary>
public class MapMoveCloudShandow : Component
{
    public MapMoveCloud? targetCloud;

    protected override void OnLateFrame()
    {
        if (targetCloud.Live is { } cloud)
            Object.Position = Object.Position with { X = cloud.Object.Position.X };
    }
}
