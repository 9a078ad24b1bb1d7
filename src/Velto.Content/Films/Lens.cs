namespace Velto.Content;

/// <summary>Where a camera stands, what it looks at, and how many degrees it sees from bottom to top.</summary>
readonly record struct Lens(Vector3 Eye, Vector3 At, float Angle)
{
    public static Lens Mix(Lens a, Lens b, float t) =>
        new(Vector3.Lerp(a.Eye, b.Eye, t), Vector3.Lerp(a.At, b.At, t), float.Lerp(a.Angle, b.Angle, t));
}
