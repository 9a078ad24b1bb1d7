namespace Velto;

/// <summary>The crystals that circle around the polishing stone.</summary>
public class EnhanceRotation : EnhanceRing
{
    [Scene(6)]
    SceneObject[] _transforms;

    protected override SceneObject[] Placed => _transforms;
}
