namespace Velto.Content;

using static Numbers;

/// <summary>The camera's way through a special skill, shot by shot with hard cuts between them.</summary>
/// <param name="size">Of the performer; 1 is a human.</param>
sealed class Film(Performance performance, float size)
{
    const int RATE = 60;                                    // a frame between two shots would smear the cut

    /// <summary>Where the camera is: degrees around the subject from its front, how far and how high from it, degrees of view and of tilt, and where beside the subject it looks.</summary>
    public readonly record struct View(float Around, float Away, float Up, float Lens, float Tilt = 0, Vector3 Aim = default);

    readonly List<(float Until, Func<float, Vector3> Subject, View From, View To, float Size)> _shots = [];
    readonly List<(float, string)> _marks = [];

    /// <summary>When the last close-up ends.</summary>
    public float FaceUntil { get; private set; }

    public Film Face(float until, View from, View to) => Shot(FaceUntil = until, time => performance.Head(time) + new Vector3(0, 0.04f, 0), from, to, size);
    public Film Body(float until, View from, View to) => Shot(until, performance.Waist, from, to, size);

    /// <summary>From the place where the performer stood. Enemies are as far from small people as from tall ones, so the view changes less with them.</summary>
    public Film Field(float until, View from, View to) => Shot(until, static _ => default, from, to, Mix(1, size, 0.5f));

    Film Shot(float until, Func<float, Vector3> subject, View from, View to, float scale)
    {
        _shots.Add((until, subject, from, to, scale));
        return this;
    }

    public void Shake(float time, int level) => _marks.Add((time, $"{nameof(WorldSpecialCameraAnimationEvent.ShakeCamera)} {level}"));

    /// <param name="pivot">How high the game puts the clip's origin.</param>
    public byte[] Bake(float length, float pivot)
    {
        var frames = (int)MathF.Ceiling(length * RATE) + 1;
        var turns = new Quaternion[frames];
        var places = new Vector3[frames];
        var lenses = new Vector3[frames];
        var number = 0;
        var since = 0f;
        for (var i = 0; i < frames; i++)
        {
            var time = (float)i / RATE;
            while (number < _shots.Count - 1 && time >= _shots[number].Until) since = _shots[number++].Until;
            var (until, subject, a, b, scale) = _shots[number];
            // Fast out of the cut, then settling, but never quite still.
            var x = MathF.Min(1, (time - since) / (until - since));
            var t = Mix(x, 1 - (1 - x) * (1 - x) * (1 - x), 0.7f);
            var (sin, cos) = MathF.SinCos(Radians(Mix(a.Around, b.Around, t)));
            var away = Mix(a.Away, b.Away, t);
            var eye = (subject(time) + new Vector3(sin * away, Mix(a.Up, b.Up, t), cos * away)) * scale;
            eye.Y = MathF.Max(eye.Y, 0.14f);
            // The game's camera looks backwards out of its node.
            turns[i] = Turn.Towards(eye - (subject(time) + Mix(a.Aim, b.Aim, t)) * scale) * Turn.Degrees(0, 0, Mix(a.Tilt, b.Tilt, t));
            places[i] = eye - new Vector3(0, pivot, 0);
            lenses[i] = new(0, 0, Mix(a.Lens, b.Lens, t));
        }
        return MotionFile.Write(length, RATE, false, [.. _marks.Order()], [new(WorldSpecialCamera.ANIMATED_NODE, turns, places), new(WorldSpecialCamera.LENS_NODE, [], lenses)]);
    }
}
