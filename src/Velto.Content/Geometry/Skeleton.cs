namespace Velto.Content;

using static Numbers;

/// <summary>Says how much each bone moves a place.</summary>
delegate void Weighing(Vector3 place, Span<float> weights);

/// <summary>Bones by name with their places at rest, parents before children. At rest nothing is turned.</summary>
sealed class Skeleton
{
    readonly List<(string Name, int Parent, Vector3 Place)> _bones = [];
    readonly Dictionary<string, int> _numbers = [];

    public int Count => _bones.Count;
    public int this[string name] => _numbers[name];

    public string Name(int bone) => _bones[bone].Name;

    public int Parent(int bone) => _bones[bone].Parent;

    public Vector3 Place(int bone) => _bones[bone].Place;

    public Vector3 Place(string name) => _bones[_numbers[name]].Place;

    public void Add(string name, string parent, Vector3 place)
    {
        _numbers.Add(name, _bones.Count);
        _bones.Add((name, parent == "" ? -1 : _numbers[parent], place));
    }

    public Weighing One(string name)
    {
        var bone = this[name];
        return (_, weights) => weights[bone] = 1;
    }

    /// <summary>Bends softly at each joint of a chain; <paramref name="soft"/> is half the width of a bend.</summary>
    public Weighing Chain(float soft, params string[] names)
    {
        var bones = names.Select(name => this[name]).ToArray();
        var planes = new (Vector3 Place, Vector3 Normal)[bones.Length];
        for (var i = 1; i < bones.Length; i++)
        {
            var before = Vector3.Normalize(Place(bones[i]) - Place(bones[i - 1]));
            var after = i + 1 < bones.Length ? Vector3.Normalize(Place(bones[i + 1]) - Place(bones[i])) : before;
            planes[i] = (Place(bones[i]), Vector3.Normalize(before + after));
        }
        return (place, weights) =>
        {
            var rest = 1f;
            for (var i = bones.Length - 1; i > 0; i--)
            {
                var beyond = Smooth(-soft, soft, Vector3.Dot(place - planes[i].Place, planes[i].Normal));
                weights[bones[i]] += rest * beyond;
                rest *= 1 - beyond;
            }
            weights[bones[0]] += rest;
        };
    }

    /// <summary>The bones as nodes of a template, in the same order.</summary>
    public TreePlan[] Nodes()
    {
        var nodes = new TreePlan[Count];
        for (var i = 0; i < Count; i++)
        {
            var (name, parent, place) = _bones[i];
            nodes[i] = new(name) { Position = parent < 0 ? place : place - _bones[parent].Place };
            if (parent >= 0)
                nodes[parent].Add(nodes[i]);
        }
        return nodes;
    }
}
