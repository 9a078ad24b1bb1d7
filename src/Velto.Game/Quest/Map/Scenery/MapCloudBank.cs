namespace Velto;

/// <summary>A tunnel of clouds along z, through which a camera flies.</summary>
public class MapCloudBank : Component
{
    const int COUNT = 22;
    const float NEAREST = 900,
        FARTHEST = 8200,
        GOLDEN_ANGLE = 2.4f;
    static readonly Vector2 CloudSize = new(520, 240);

    /// <summary>From the axis to the nearest cloud's middle.</summary>
    public float Opening { get; set; } = 330;

    protected override void OnWake()
    {
        for (var i = 0; i < COUNT; i++)
        {
            var (sin, cos) = MathF.SinCos(i * GOLDEN_ANGLE);
            var away = Opening * (1 + i % 3 * 0.4f);
            var cloud = new SceneObject("Cloud", Object)
            {
                Size = CloudSize,
                Position = new(cos * away, sin * away * 1.5f, float.Lerp(NEAREST, FARTHEST, (float)i / COUNT)),
                Scale = new(1.5f + i % 4 * 0.25f),
            };
            cloud.Add<Image>().Sprite = Sprite.Named($"map_cloud_{1 + i % 2}");
        }
    }
}
