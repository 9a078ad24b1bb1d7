namespace Velto;

/// <summary>Lets the light on the sea wander: two layers of it, each on its own way.</summary>
public class GachaOceanUVScroll : Component
{
    public float _speed = 1;
    Material? _material;
    float _time;

    protected override void OnFirstFrame() => _material = Object.Get<Model>()?.Materials.FirstOrDefault();

    protected override void OnFrame()
    {
        if (_material == null)
            return;
        _time += Clock.Delta;
        var way = _material.Get("WaveSpeed") * (_material.Get("_WaveScale").X * _time * _speed);
        _material.Set("_WaveOffset", new Vector4(Wrap(way.X), Wrap(way.Y), Wrap(way.Z), Wrap(way.W)));
    }

    static float Wrap(float value) => value - MathF.Floor(value);
}
