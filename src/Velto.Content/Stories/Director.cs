namespace Velto.Content;

/// <summary>Knows where everybody stands, and finds the camera for each line: the speaker large and unhidden, else the view that the writer holds.</summary>
sealed class Director
{
    const float GLIDE = 0.45f,
        WIDEST_GLIDE = 70,
        ROOM_FOR_FACES = 0.7f,
        MEDIUM = 2.5f,
        CLOSE = 1.8f,
        NEAREST_WIDE = 4,
        FARTHEST_SPEAKER = 4.2f,
        FROM_ABOVE = 0.2f,
        RIGHT_HAND = 0.14f;

    // Shares of half the picture. The balloon covers all below -0.45.
    const float HEAD_UP = 0.34f,
        LEAN = 0.16f;

    // Degrees away from the best side, in the order in which they are tried.
    static readonly float[] Detours = [0, 12, -12, 24, -24, 38, -38, 55, -55];

    readonly Dictionary<string, Actor> _cast = [];
    Func<Framing>? _held;
    Framing? _camera;
    bool _mayBeElsewhere;

    IEnumerable<Actor> Seen => _cast.Values.Where(static actor => actor.IsSeen);

    public Actor Actor(string id, string name) => _cast.TryGetValue(id, out var known) ? known : _cast[id] = new(id, name);

    /// <returns>Those who must be taken off it.</returns>
    public List<Actor> ClearStage()
    {
        List<Actor> left = [.. Seen];
        foreach (var actor in _cast.Values)
            actor.Exit();
        _held = null;
        _camera = null;
        return left;
    }

    /// <summary>A jump leads here, from wherever its camera stood.</summary>
    public void ForgetCamera() => _mayBeElsewhere = true;

    public IEnumerable<string> Crowded() =>
        from one in Seen
        from other in Seen
        where string.CompareOrdinal(one.Id, other.Id) < 0 && Vector3.Distance(one.Place, other.Place) < one.Radius + other.Radius
        select $"{one.Name} stands in {other.Name}";

    // ---- what the writer asks for

    public CameraMove HoldWide(float seconds) => Hold(null, seconds);

    public CameraMove HoldClose(Actor actor, float seconds) => Hold(() => Portrait(actor, CLOSE), seconds) with { CloseTo = actor };

    public CameraMove HoldFeet(Actor actor, float seconds) =>
        Hold(new Framing((_camera ?? Wide()).Eye, actor.Place), seconds) with
        {
            FeetOf = actor,
        };

    /// <summary>The writer has chosen both ends of this flight.</summary>
    public CameraMove Hold(Framing framing, float seconds) => Hold(() => framing, seconds) with { Seconds = seconds };

    CameraMove Hold(Func<Framing>? view, float seconds)
    {
        _held = view;
        var move = new CameraMove(Scene, _camera is null || CanGlideTo(Scene) ? seconds : 0);
        _camera = Scene;
        _mayBeElsewhere = false;
        return move;
    }

    // ---- what each line needs; none when the camera is there already

    public CameraMove? ShowScene() => GoTo(Scene);

    /// <param name="fromAbove">Into a face that is turned to the sky, which would be all chin.</param>
    public CameraMove? ShowSpeaker(Actor speaker, bool fromAbove, Action<string> complain)
    {
        if (!speaker.IsSeen)
        {
            complain($"{speaker.Name} speaks, but is not on the stage");
            return null;
        }
        var framing = _held is not null && Shows(Scene, speaker) ? Scene : Portrait(speaker, MEDIUM);
        if (fromAbove)
            framing = framing with { Eye = framing.Eye + Vector3.UnitY * FROM_ABOVE * Vector3.Distance(framing.Eye, speaker.Head) };
        if (Hider(framing, speaker) is { } hider)
            complain($"{hider.Name} hides {speaker.Name}");
        return GoTo(framing);
    }

    Framing Scene => _held?.Invoke() ?? Wide();

    CameraMove? GoTo(Framing framing)
    {
        if (framing == _camera && !_mayBeElsewhere)
            return null;
        var move = new CameraMove(framing, CanGlideTo(framing) ? GLIDE : 0);
        _camera = framing;
        _mayBeElsewhere = false;
        return move;
    }

    // Not to the other side, where it would see nobody on its way, nor close past a face.
    bool CanGlideTo(Framing framing) =>
        _camera is { } before
        && MathF.Abs(float.Ieee754Remainder(framing.Bearing - before.Bearing, 360)) < WIDEST_GLIDE
        && !Seen.Any(actor => Distance(actor.Head, before.Eye, framing.Eye) < ROOM_FOR_FACES);

    static float Distance(Vector3 point, Vector3 from, Vector3 to)
    {
        var way = to - from;
        var share = way == default ? 0 : Math.Clamp(Vector3.Dot(point - from, way) / way.LengthSquared(), 0, 1);
        return Vector3.Distance(point, from + way * share);
    }

    // ---- views

    /// <summary>From as near as shows everybody whole.</summary>
    Framing Wide()
    {
        Actor[] group = [.. Seen.Where(static actor => !actor.IsPassing)];
        if (group.Length == 0)
            return new(new(0, 1.6f, 6), new(0, 1.2f, 0));
        var middle = (group.Min(static actor => actor.Place.X - actor.Radius) + group.Max(Reach)) / 2;
        var z = group.Max(actor =>
        {
            var forWidth = (MathF.Max(Reach(actor) - middle, middle - actor.Place.X + actor.Radius) + 0.1f) / Framing.Across;
            return actor.Place.Z + MathF.Max(NEAREST_WIDE, MathF.Max(forWidth, actor.Height / Framing.Up));
        });
        return new(new(middle, 1.15f + 0.07f * z, z), new(middle, 0.38f + 0.08f * z, 0));

        // Who stands at rest holds his right hand out, to the left in the picture.
        static float Reach(Actor actor) => actor.Place.X + actor.Radius + (actor.IsBeast ? 0 : RIGHT_HAND);
    }

    /// <summary>From the front of the face, or as little beside that as gets past the others.</summary>
    Framing Portrait(Actor actor, float distance)
    {
        var yaw = float.Ieee754Remainder(actor.Yaw, 360);
        var best = yaw - MathF.CopySign(MathF.Min(MathF.Abs(yaw) / 2, 25), yaw);
        distance *= MathF.Sqrt(actor.Standing / 1.5f);
        Framing[] views = [.. Detours.Select(detour => From(best + detour))];
        return views.FirstOrDefault(
            view => Hider(view, actor) is null && !IsCrowded(view, actor),
            views.FirstOrDefault(view => Hider(view, actor) is null, views[0])
        );

        Framing From(float bearing)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(MathF.Round(bearing)));
            var room = Math.Clamp(-actor.Place.X, -1, 1) * LEAN * Framing.Across * distance;
            return new(
                actor.Head + new Vector3(sin, 0.02f, cos) * distance,
                actor.Head + new Vector3(room, -(actor.IsUpsideDown ? 0.1f : HEAD_UP) * Framing.Up * distance, 0)
            );
        }
    }

    bool Shows(Framing framing, Actor actor) =>
        framing.Project(actor.Head) is { X: > -0.62f and < 0.62f, Y: > -0.25f and < 0.7f, Z: > 1 and < FARTHEST_SPEAKER }
        && Hider(framing, actor) is null;

    /// <summary>Whoever stands before the face or the chest.</summary>
    Actor? Hider(Framing framing, Actor actor) => Before(framing, actor, lowest: 0.3f, margin: 0.17f);

    /// <summary>Whether somebody would fill a good part of the picture before him.</summary>
    bool IsCrowded(Framing framing, Actor actor) => Before(framing, actor, lowest: 0.7f, margin: 0.36f) is not null;

    Actor? Before(Framing framing, Actor actor, float lowest, float margin)
    {
        var way = (actor.Head - framing.Eye) with { Y = 0 };
        return Seen.FirstOrDefault(other =>
        {
            var place = (other.Place - framing.Eye) with { Y = 0 };
            var share = Vector3.Dot(place, way) / way.LengthSquared();
            return other != actor
                && share is > -0.1f and < 0.95f
                && other.Height > actor.Head.Y - lowest
                && Vector3.Distance(place, way * share) < other.Radius + margin * MathF.Max(share, 0.5f);
        });
    }
}
