namespace Velto;

/// <summary>The ring of all that was used up.</summary>
public class EnhanceMaterialWeaponController : EnhanceRing
{
    SceneObject[]? _transforms;

    protected override SceneObject[]? Placed => _transforms;

    public void Setup(EnhanceContext context)
    {
        AnimationUtils.Empty(Object);
        _transforms = [.. context.assets.materialWeaponList.Concat(context.assets.materialItemList).Select(Hold)];
    }

    public SceneObject Held(int index) => _transforms![index].Children[0];

    /// <summary>From its place on a circle of that radius.</summary>
    public Vector3 WayToMiddle(int index, float radius)
    {
        var (sin, cos) = MathF.SinCos((float)index / _transforms!.Length * MathF.Tau);
        return new(-cos * radius, 0, -sin * radius);
    }

    SceneObject Hold(SceneObject model)
    {
        var container = new SceneObject("container", Object);
        model.Parent = container;
        container.SetLayer(Object.Layer);
        return container;
    }
}
