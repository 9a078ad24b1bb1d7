namespace Velto;

/// <summary>Rays of light that turn slowly about the middle of the object and fade outwards.</summary>
public class Rays : Graphic
{
    static readonly (float At, float Alpha)[] Fading = [(0, 1), (0.35f, 0.6f), (1, 0)];

    public int Count { get; set; } = 18;

    /// <summary>Half the angle of a ray, in radians.</summary>
    public float Spread { get; set; } = 0.06f;

    /// <summary>Degrees per second.</summary>
    public float Speed { get; set; } = 1.5f;

    protected override void OnFrame() => Object.Angle += Speed * Clock.Delta;

    protected override void Build(ShapeBuilder shape)
    {
        var radius = Object.Size.X / 2;
        for (var i = 0; i < Count; i++)
        {
            var angle = i * MathF.Tau / Count;
            var half = Spread * (i % 3 == 1 ? 0.55f : 1);
            for (var part = 0; part < 2; part++)
                shape.Quad(
                    Corner(angle - half, Fading[part]),
                    Corner(angle - half, Fading[part + 1]),
                    Corner(angle + half, Fading[part + 1]),
                    Corner(angle + half, Fading[part])
                );
        }

        ShapeBuilder.Corner Corner(float angle, (float At, float Alpha) place)
        {
            var (sin, cos) = MathF.SinCos(angle);
            return new(new Vector2(cos, sin) * radius * place.At, default, shape.Color with { A = shape.Color.A * place.Alpha });
        }
    }
}
