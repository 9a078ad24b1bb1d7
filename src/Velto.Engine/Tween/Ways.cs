namespace Velto;

/// <summary>Ways through space that the ready-made tweens follow, by the part of them that is done.</summary>
static class Ways
{
    const int Steps = 10; // straight pieces between two points of a curve

    /// <summary>From one deviation to the next in equal times, from none and back to none.</summary>
    public static Func<float, Vector3> Swings(int count, Func<float, int, Vector3> swing)
    {
        var stops = new Vector3[Math.Max(2, count) + 1];
        for (var i = 1; i < stops.Length - 1; i++)
            stops[i] = swing(1 - (i - 1f) / (stops.Length - 2), i - 1);
        return done =>
        {
            var at = Math.Clamp(done, 0, 1) * (stops.Length - 1);
            var i = Math.Min((int)at, stops.Length - 2);
            return Vector3.Lerp(stops[i], stops[i + 1], Easing.At(Ease.OutQuad, at - i));
        };
    }

    /// <summary>Trembling: each swing goes roughly the opposite way of the last.</summary>
    public static Func<float, Vector3> Shaking(float seconds, Vector3 strength, int perSecond, float randomness, bool fadeOut)
    {
        var angle = Chance.Between(0, 360);
        return Swings(
            (int)(perSecond * seconds),
            (left, _) =>
            {
                angle += 180 + Chance.Between(-randomness, randomness);
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
                return strength * new Vector3(cos, sin, cos) * (fadeOut ? left : 1);
            }
        );
    }

    /// <summary>A smooth curve through the points, at an even speed.</summary>
    public static Func<float, Vector3> Curve(Vector3 start, IReadOnlyList<Vector3> points)
    {
        Vector3[] through = [start, .. points];
        var line = new Vector3[points.Count * Steps + 1];
        var lengths = new float[line.Length];
        line[0] = start;
        for (var i = 1; i < line.Length; i++)
        {
            var (from, step) = Math.DivRem(i - 1, Steps);
            line[i] = Between(from, (step + 1f) / Steps);
            lengths[i] = lengths[i - 1] + Vector3.Distance(line[i - 1], line[i]);
        }
        return done =>
        {
            var length = done * lengths[^1];
            var i = Array.BinarySearch(lengths, length);
            if (i < 0)
                i = ~i;
            if (i <= 0)
                return line[0];
            if (i >= line.Length)
                return line[^1];
            var piece = lengths[i] - lengths[i - 1];
            return piece <= 0 ? line[i] : Vector3.Lerp(line[i - 1], line[i], (length - lengths[i - 1]) / piece);
        };

        Vector3 Between(int i, float t)
        {
            var b = through[i];
            var c = through[i + 1];
            var a = i > 0 ? through[i - 1] : b;
            var d = i + 2 < through.Length ? through[i + 2] : c;
            return 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
        }
    }
}

/// <summary>Follows a way that is laid out from what is found at the start.</summary>
sealed class WayTween(SceneObject target, Func<SceneObject, Action<float>> plan, float seconds, Ease ease) : Tween(target, seconds, ease)
{
    Action<float> _follow = null!;

    internal override void Begin() => _follow = plan(target);

    internal override void Apply(float progress) => _follow(progress);
}
