namespace Velto;

/// <summary>A stage that stands in the scene, with its sky turning and its water flowing.</summary>
public class StageObject : Component
{
    const float SkySpeed = 0.2f;

    public StageProperty? StageProperty { get; private set; }
    public StageColorChanger CustomColor => Object.GetOrAdd<StageColorChanger>();

    public void Setup(StageProperty property)
    {
        StageProperty = property;
        StageUtility.ApplyMaterialWithStageProperty(Object, property, ShaderReference.Default);
        SetupAnimation(property);
    }

    public void SetupAnimation(StageProperty property)
    {
        var meshList = FindMeshsChildren(Object);
        foreach (var rule in property.stageMaterialParams)
        {
            if (rule.animParam is not { } animation || meshList.Find(one => one.Name == rule.meshName) is not { } mesh)
                continue;
            if (rule.meshName.Contains("cloud", StringComparison.Ordinal))
                mesh.GetOrAdd<StageRotation>();
            if (rule.meshName.Contains("sky_round", StringComparison.Ordinal))
                mesh.GetOrAdd<StageRotation>().ChangeSpeed(SkySpeed);
            if (animation.uvScroll != default)
                ApplyUVAnimation(mesh, animation.uvScroll);
        }
    }

    public static List<SceneObject> FindMeshsChildren(SceneObject go) =>
        [.. go.Children.SelectMany(static child => child.AllBelow<Model>(inactive: true)).Select(static model => model.Object)];

    public static void ApplyUVAnimation(SceneObject mesh, Vector2 speed) => mesh.Add<StageUVScroll>().Setup(speed);
}
