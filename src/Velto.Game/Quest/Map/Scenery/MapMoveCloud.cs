namespace Velto;

/// <summary>A cloud that drifts to the left, and comes round again.</summary>
public class MapMoveCloud : Component
{
    const float SHADOW_SCALE = 0.85f;
    static readonly Color Shade = Color.Bytes(0, 0, 0, 75);

    public float _shadowZ = 250,
        _distance = 1000,
        _speed = 50;
    public bool _generateShadow;

    /// <summary>Which of the drawn shapes it has.</summary>
    public int Kind
    {
        set => Object.Get<Image>()!.Sprite = Sprite.Named($"map_cloud_{value}");
    }

    SceneObject? _shadow;
    Vector3 _defaultPosition;

    SceneObject? _shadowContainer => Object.GetAbove<MapClouds>()?.Shadows;

    protected override void OnFirstFrame()
    {
        _defaultPosition = Object.Position;
        if (!_generateShadow)
            return;
        _shadow = new("Shadow", _shadowContainer)
        {
            Size = Object.Size,
            Position = _defaultPosition with { Z = _shadowZ },
            Scale = Object.Scale * SHADOW_SCALE,
        };
        var image = _shadow.Add<Image>();
        image.Sprite = Object.Get<Image>()!.Sprite;
        image.Color = Shade;
        _shadow.Add<MapMoveCloudShandow>().targetCloud = this;
    }

    protected override void OnFrame()
    {
        var way = -(_defaultPosition.X + _distance + Clock.Now * _speed) % (2 * _distance);
        Object.Position = _defaultPosition with { X = _distance + (float)way };
    }
}
