namespace Velto;

/// <summary>Lets the picture on a mesh flow: water, lava, mist.</summary>
public class StageUVScroll : Component
{
    IReadOnlyList<Material> _mats = [];
    Vector2 _speed,
        _lastUV;

    public void Setup(Vector2 speed)
    {
        _speed = speed;
        _mats = Object.Get<Model>()?.Materials ?? [];
    }

    protected override void OnFrame()
    {
        var moved = _lastUV + _speed * Clock.Delta;
        _lastUV = new(moved.X - MathF.Floor(moved.X), moved.Y - MathF.Floor(moved.Y));
        for (var i = 0; i < _mats.Count; i++)
            _mats[i].Set("_MainTex_ST", new Vector4(1, 1, _lastUV.X, _lastUV.Y));
    }
}
