namespace Velto.Content;

/// <summary>What a special skill's motion does: when it strikes, when it ends, and where the body is meanwhile. Camera and effects are timed by it.</summary>
sealed class Performance
{
    const int RATE = 30;

    readonly (Vector3 Waist, Vector3 Head)[] _places;

    public Performance(Script script)
    {
        var bones = PeopleBones.Of(1);
        var poser = new Poser(bones);
        Length = script.Length;
        Blows = [.. script.Marks.Where(static mark => mark.Text == CharacterDefine.ANIM_TIMING_HIT).Select(static mark => mark.Time)];
        _places = new (Vector3, Vector3)[(int)(Length * RATE) + 1];
        for (var i = 0; i < _places.Length; i++)
        {
            poser.Take(script.At((float)i / RATE));
            _places[i] = (poser.World(bones["Skl_Waist"]).Translation, poser.World(bones["Skl_Head"]).Translation);
        }
    }

    public float Length { get; }
    public float[] Blows { get; }
    public float First => Blows[0];
    public float Last => Blows[^1];

    public Vector3 Waist(float time) => Followed(time, 0.16f, static place => place.Waist);
    public Vector3 Head(float time) => Followed(time, 0.08f, static place => place.Head);

    // As an operator follows: the course, not every jolt.
    Vector3 Followed(float time, float seconds, Func<(Vector3 Waist, Vector3 Head), Vector3> bone)
    {
        var sum = Vector3.Zero;
        var total = 0f;
        for (var i = 0; i < _places.Length; i++)
        {
            var weight = Numbers.Bell((float)i / RATE - MathF.Min(time, Length), seconds);
            sum = sum + bone(_places[i]) * weight;
            total += weight;
        }
        return sum / total;
    }
}
