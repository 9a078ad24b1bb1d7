/*
 * Runs a Catmull-Rom curve through the points, each stretch taking an equal share of t whatever
 * its length, and gets directions from two nearby places on it.
 */
namespace Velto.Content;

/// <summary>A smooth way through some points, 0 to 1 from the first to the last.</summary>
sealed class Way(params IReadOnlyList<Vector3> points)
{
    public Vector3 At(float t)
    {
        var last = points.Count - 1;
        var x = t * last;
        // The clamp puts t = 1 at the end of the last stretch (x = 1) instead of past it. It needs
        // at least two points, since with one the upper bound is -1 and Clamp throws.
        var i = Math.Clamp((int)x, 0, last - 1);
        x -= i;
        // At both ends the missing neighbour is the next point mirrored through the end point.
        Vector3 before = i > 0 ? points[i - 1] : 2 * points[0] - points[1],
            a = points[i],
            b = points[i + 1],
            after = i + 2 <= last ? points[i + 2] : 2 * points[last] - points[last - 1];
        return 0.5f
            * (2 * a + (b - before) * x + (2 * before - 5 * a + 4 * b - after) * x * x + (3 * a - before - 3 * b + after) * x * x * x);
    }

    public Vector3 Direction(float t) => Vector3.Normalize(At(MathF.Min(1, t + 0.002f)) - At(MathF.Max(0, t - 0.002f)));

    public Way Moved(Func<Vector3, Vector3> move) => new([.. points.Select(move)]);
}
