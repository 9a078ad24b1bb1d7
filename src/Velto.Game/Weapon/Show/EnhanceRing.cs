namespace Velto;

/// <summary>Spreads what it holds evenly on a level circle, which a timeline widens, narrows and turns.</summary>
public abstract class EnhanceRing : Component
{
    public float _scale = 1,
        _raddius = 0.7f;

    protected abstract SceneObject[]? Placed { get; }

    protected override void OnFrame()
    {
        Object.Scale = new(_scale);
        if (Placed is not { Length: > 0 } placed)
            return;
        for (var i = 0; i < placed.Length; i++)
        {
            var (sin, cos) = MathF.SinCos((float)i / placed.Length * MathF.PI * 2);
            placed[i].Position = new(cos * _raddius, placed[i].Position.Y, sin * _raddius);
        }
    }

    /// <summary>Hangs the stage's pieces of that name into the places of a ring that has nothing of its own to show.</summary>
    public void Take(SceneObject stage, string name)
    {
        foreach (var (i, place) in (Placed ?? []).Index())
            stage.Find($"{name}_{i}")?.Parent = place;
    }

    public Tween WidenTo(float radius, float seconds, Ease ease = Ease.OutQuad) =>
        Tween.Property(
            this,
            static ring => ring._raddius,
            static (ring, value) => ring._raddius = value,
            radius,
            seconds,
            ease,
            float.Lerp
        );

    public Tween GrowTo(float scale, float seconds, Ease ease = Ease.OutQuad) =>
        Tween.Property(this, static ring => ring._scale, static (ring, value) => ring._scale = value, scale, seconds, ease, float.Lerp);

    /// <summary>From its present angle; more than once around where that is asked.</summary>
    public Tween Spin(float degrees, float seconds, Ease ease = Ease.Linear) =>
        Tween.Property(
            this,
            static ring => ring._angle,
            static (ring, value) => ring.Angle = value,
            _angle + degrees,
            seconds,
            ease,
            float.Lerp
        );

    float _angle;

    /// <summary>Degrees about the upright axis.</summary>
    public float Angle
    {
        set
        {
            _angle = value;
            Object.Rotation = Turn.Degrees(0, value, 0);
        }
    }
}
