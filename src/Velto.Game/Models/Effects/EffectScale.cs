namespace Velto;

/// <summary>How much larger effects are on a bulky character.</summary>
[Spare]
public class EffectScale : Component
{
    const float BASE = 0.71f,
        MIN = 1,
        MAX = 3;

    float _scale = 1;

    public void Set(Capsule col)
    {
        var volume = MathF.PI * col.Radius * col.Radius * (col.Height - col.Radius);
        _scale = MathF.Round(volume * 100) / 100 / BASE;
    }

    public float Get() => Math.Clamp(_scale, MIN, MAX);
}
