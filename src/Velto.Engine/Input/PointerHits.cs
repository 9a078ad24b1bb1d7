namespace Velto;

/// <summary>Finds what lies under a point of the canvas: the last camera's things first, and of those the ones on top.</summary>
static class PointerHits
{
    public static SceneObject? Topmost(Vector2 position) => Find(position, null);

    public static void Collect(Vector2 position, List<SceneObject> hits) => Find(position, hits);

    // Without a list it stops at the first.
    static SceneObject? Find(Vector2 position, List<SceneObject>? all)
    {
        var order = Engine.Current.DrawOrder;
        var cameras = order.Cameras;
        if (cameras.Length == 0)
            return Find(position, null, order.SeenBy(), all);
        for (var i = cameras.Length - 1; i >= 0; i--)
            if (cameras[i].Target.Live is null && Find(position, cameras[i], order.SeenBy(cameras[i]), all) is { } found && all is null)
                return found;
        return null;
    }

    static SceneObject? Find(Vector2 position, Camera? camera, ReadOnlySpan<Drawn> seen, List<SceneObject>? all)
    {
        var isFlat = camera is not { FieldOfView: > 0 };
        for (var i = seen.Length - 1; i >= 0; i--)
        {
            var drawn = seen[i];
            if (!drawn.Touchable)
                continue;
            var hit = drawn.Component switch
            {
                Graphic { Hittable: true } when isFlat && Covers(drawn.Object, position) && IsInside(drawn.Clip, position) => drawn.Object,
                Model => BodyOf(drawn.Object, camera, position),
                _ => null,
            };
            if (hit is null)
                continue;
            if (all is null)
                return hit;
            if (!all.Contains(hit))
                all.Add(hit);
        }
        return null;
    }

    /// <summary>Scaled to nothing: every point would count as its middle.</summary>
    internal static bool IsFolded(SceneObject at) => at.World is var place && place.M11 * place.M22 == place.M12 * place.M21;

    internal static bool Covers(SceneObject at, Vector2 position)
    {
        if (IsFolded(at))
            return false;
        var p = at.ToLocal(new(position, 0));
        var corner = new Vector2(p.X, p.Y) + at.Pivot * at.Size;
        return corner.X >= 0 && corner.Y >= 0 && corner.X <= at.Size.X && corner.Y <= at.Size.Y;
    }

    static bool IsInside(Clip? clip, Vector2 position)
    {
        for (var at = clip; at is not null; at = at.Outer)
            if (Covers(at.Object, position) == at.Inverted)
                return false;
        return true;
    }

    static SceneObject? BodyOf(SceneObject model, Camera? camera, Vector2 position)
    {
        if (model.GetAbove<Capsule>() is not { IsRunning: true } body)
            return null;
        var (from, to) = camera is { FieldOfView: > 0 }
            ? (camera.Object.WorldPosition, camera.ToWorld(position, 1))
            : (new Vector3(position, -1e4f), new Vector3(position, 0));
        from = body.Object.ToLocal(from) - body.Centre;
        to = body.Object.ToLocal(to) - body.Centre;
        return DistanceToLine(from, Vector3.Normalize(to - from), Math.Max(0, body.Height / 2 - body.Radius)) <= body.Radius
            ? body.Object
            : null;
    }

    // Between a line and the upright middle line of a capsule.
    static float DistanceToLine(Vector3 from, Vector3 way, float half)
    {
        var flat = new Vector2(way.X, way.Z);
        var along = flat.LengthSquared() < 1e-8f ? 0 : -Vector2.Dot(new(from.X, from.Z), flat) / flat.LengthSquared();
        var nearest = from + way * Math.Max(0, along);
        var onBone = new Vector3(0, Math.Clamp(nearest.Y, -half, half), 0);
        return (onBone - from - way * Math.Max(0, Vector3.Dot(onBone - from, way))).Length();
    }
}
