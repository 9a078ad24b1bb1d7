namespace Velto.Content;

using static Numbers;

/// <summary>Hair, cape or tail that follows the body late and swings on: what gives motions their weight.</summary>
/// <param name="chain">Bones from the root outwards.</param>
/// <param name="stiff">How strongly it wants back to its shape at rest, 0 to 1 for each step.</param>
/// <param name="clear">It must not swing forward through the body.</param>
sealed class Dangling(Skeleton bones, string[] chain, float stiff, bool clear)
{
    const float STEP = 1f / 120, GRAVITY = 5, DRAG = 0.92f, WIND = 0.22f, FLOOR = 0.03f;
    readonly int[] _bones = [.. chain.Select(name => bones[name])];
    readonly Vector3[] _ends = new Vector3[chain.Length], _before = new Vector3[chain.Length];
    bool _set;

    /// <summary>Moves on by some steps and turns the bones accordingly.</summary>
    public void Swing(Poser poser, Vector3 wind, int steps)
    {
        for (var step = 0; step < steps || !_set; step++)
        {
            var parent = poser.World(bones.Parent(_bones[0]));
            Matrix4x4.Decompose(parent, out _, out var turn, out _);
            var root = Vector3.Transform(bones.Place(_bones[0]) - bones.Place(bones.Parent(_bones[0])), parent);
            var stooped = MathF.Max(0, -Vector3.Transform(Vector3.UnitZ, turn).Y) * 0.3f;
            for (var i = 0; i < _bones.Length; i++)
            {
                var rest = Rest(i);
                var wanted = root + Vector3.Transform(rest, turn);
                if (!_set) { _ends[i] = _before[i] = wanted; }
                var moved = _ends[i] + (_ends[i] - _before[i]) * DRAG + (new Vector3(0, -GRAVITY, 0) + wind * WIND) * (STEP * STEP);
                _before[i] = _ends[i];
                moved = Mix(moved, wanted, stiff);
                var direction = Vector3.Normalize(moved - root);
                if (clear) direction = KeepBehind(direction, turn, rest, i == 0 ? 0 : stooped);
                if (root.Y + direction.Y * rest.Length() < FLOOR) direction = AlongTheFloor(direction, (FLOOR - root.Y) / rest.Length());
                _ends[i] = root + direction * rest.Length();
                turn = Quaternion.Normalize(Numbers.Between(Vector3.Transform(rest, turn), direction) * turn);
                root = _ends[i];
            }
            _set = true;
        }
        Apply(poser);
    }

    Vector3 Rest(int i) => i + 1 < _bones.Length ? bones.Place(_bones[i + 1]) - bones.Place(_bones[i])
        : i > 0 ? bones.Place(_bones[i]) - bones.Place(_bones[i - 1]) : new(0, -0.2f, 0);

    // Seen from the parent it may lift off backwards but not sink in; below a bent back it may hang down.
    static Vector3 KeepBehind(Vector3 direction, Quaternion turn, Vector3 rest, float slack)
    {
        var inside = Vector3.Transform(direction, Quaternion.Inverse(turn));
        var most = rest.Z / rest.Length() + 0.02f + slack;
        return inside.Z <= most ? direction : Vector3.Transform(Vector3.Normalize(inside with { Z = most }), turn);
    }

    static Vector3 AlongTheFloor(Vector3 direction, float rise)
    {
        rise = Math.Clamp(rise, -1, 1);
        return Vector3.Normalize(new(direction.X, 0, direction.Z + 1e-4f)) * MathF.Sqrt(1 - rise * rise) + new Vector3(0, rise, 0);
    }

    void Apply(Poser poser)
    {
        var world = poser.World(bones.Parent(_bones[0]));
        Matrix4x4.Decompose(world, out _, out var turn, out _);
        var root = Vector3.Transform(bones.Place(_bones[0]) - bones.Place(bones.Parent(_bones[0])), world);
        for (var i = 0; i < _bones.Length; i++)
        {
            var inParent = Vector3.Transform(_ends[i] - root, Quaternion.Inverse(turn));
            var own = Numbers.Between(Rest(i), inParent);
            poser.Set(_bones[i], own);
            turn = Quaternion.Normalize(turn * own);
            root = _ends[i];
        }
    }
}
