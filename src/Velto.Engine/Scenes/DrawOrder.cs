using System.Runtime.InteropServices;

namespace Velto;

/// <summary>One thing to draw, as <see cref="DrawOrder"/> lists it.</summary>
/// <param name="Component">A <see cref="Graphic"/>, <see cref="Model"/> or <see cref="Effect"/> that is switched on.</param>
/// <param name="Alpha">Of the whole tree above; 0 is listed too, because the pointer still hits it.</param>
/// <param name="Touchable">False when the object or one above lets the pointer through.</param>
/// <param name="Clip">The nearest clip above; the next one outside it is <see cref="Clip.Outer"/>.</param>
public readonly record struct Drawn(Component Component, float Alpha, bool Touchable, Clip? Clip)
{
    public SceneObject Object => Component.Object;
}

/// <summary>What the cameras see, back to front. Drawing walks it forwards, the pointer backwards.</summary>
/// <remarks>
/// The tree is walked anew only after it changed (objects, switches, layers, order); fading and moving cost nothing here, and asking allocates nothing.
/// Results are valid until the next question or the next change of the tree.
/// </remarks>
public sealed class DrawOrder
{
    const int MostLayers = 64; // one bit each

    /// <summary>An object with what it inherits, as it was found for one question.</summary>
    struct Node
    {
        public SceneObject Object;
        public int Parent,
            Question;
        public float Alpha;
        public bool Touchable,
            IsWanted;
    }

    readonly record struct Entry(Component Component, int Node, ulong Layer, Clip? Clip);

    readonly Dictionary<string, ulong> _layers = [];
    readonly List<Node> _nodes = [];
    readonly List<Entry> _entries = [];
    readonly List<Camera> _cameras = [];
    Drawn[] _seen = new Drawn[256];
    readonly SceneObject _root;
    bool _stale = true;
    ulong _usedLayers;
    int _question;

    internal DrawOrder(SceneObject root) => _root = root;

    /// <summary>The cameras that are switched on, in the order in which they draw.</summary>
    public ReadOnlySpan<Camera> Cameras
    {
        get
        {
            Refresh();
            for (var i = 1; i < _cameras.Count; i++) // nearly always sorted; equal depths keep the tree's order
            for (var j = i; j > 0 && _cameras[j - 1].Depth > _cameras[j].Depth; j--)
                (_cameras[j - 1], _cameras[j]) = (_cameras[j], _cameras[j - 1]);
            return CollectionsMarshal.AsSpan(_cameras);
        }
    }

    /// <summary>Everything on the camera's layers. A camera that names no layer sees all, and so does no camera.</summary>
    /// <param name="roots">Only what lies below one of them, in place of the camera's own root.</param>
    public ReadOnlySpan<Drawn> SeenBy(Camera? camera = null, params ReadOnlySpan<SceneObject> roots)
    {
        Refresh();
        var mask = MaskOf(camera);
        if ((mask & _usedLayers) == 0)
            return [];
        if (_seen.Length < _entries.Count)
            _seen = new Drawn[_entries.Count * 2];
        return Gather(mask, roots.IsEmpty ? [camera?.Root ?? _root] : roots);
    }

    ulong MaskOf(Camera? camera)
    {
        if (camera is not { Layers.Count: > 0 })
            return ulong.MaxValue;
        var mask = 0UL;
        foreach (var layer in camera.Layers)
            mask |= _layers.GetValueOrDefault(layer);
        return mask;
    }

    ReadOnlySpan<Drawn> Gather(ulong mask, scoped ReadOnlySpan<SceneObject> roots)
    {
        _question++;
        var nodes = CollectionsMarshal.AsSpan(_nodes);
        var seen = _seen.AsSpan();
        var count = 0;
        foreach (ref readonly var entry in CollectionsMarshal.AsSpan(_entries))
        {
            if ((entry.Layer & mask) == 0)
                continue;
            ref var node = ref nodes[entry.Node];
            if (node.Question != _question)
                Inherit(ref node, nodes, roots);
            if (node.IsWanted)
                seen[count++] = new(entry.Component, node.Alpha, node.Touchable, entry.Clip);
        }
        return seen[..count];
    }

    // Only for what a camera sees and what lies above that: bones and the things of other cameras cost nothing.
    void Inherit(ref Node node, Span<Node> nodes, ReadOnlySpan<SceneObject> roots)
    {
        node.Question = _question;
        node.Alpha = node.Object.Alpha;
        node.Touchable = node.Object.Touchable;
        node.IsWanted = false;
        foreach (var root in roots)
            node.IsWanted |= ReferenceEquals(root, node.Object);
        if (node.Parent < 0)
            return;
        ref var parent = ref nodes[node.Parent];
        if (parent.Question != _question)
            Inherit(ref parent, nodes, roots);
        node.Alpha *= parent.Alpha;
        node.Touchable &= parent.Touchable;
        node.IsWanted |= parent.IsWanted;
    }

    internal void Changed() => _stale = true;

    void Refresh()
    {
        if (!_stale)
            return;
        _stale = false;
        _nodes.Clear();
        _entries.Clear();
        _cameras.Clear();
        _usedLayers = 0;
        Array.Clear(_seen); // holds on to nothing that was destroyed
        Collect(_root, -1, BitOf(""), null);
    }

    void Collect(SceneObject at, int parent, ulong layer, Clip? clip)
    {
        if (!at.ActiveInTree)
            return;
        var node = _nodes.Count;
        _nodes.Add(new() { Object = at, Parent = parent });
        if (at.OwnLayer is { } own)
            layer = BitOf(own);
        var below = clip;
        foreach (var component in at.Components)
        {
            if (!component.IsRunning)
                continue;
            switch (component)
            {
                case Graphic or Model or Effect:
                    _entries.Add(new(component, node, layer, clip));
                    _usedLayers |= layer;
                    break;
                case Camera camera:
                    _cameras.Add(camera);
                    break;
                case Clip found:
                    found.Outer = below;
                    below = found;
                    break;
            }
        }
        foreach (var child in at.ChildList)
            Collect(child, node, layer, below);
    }

    ulong BitOf(string layer)
    {
        if (_layers.TryGetValue(layer, out var bit))
            return bit;
        if (_layers.Count == MostLayers)
            throw new InvalidOperationException($"Layer '{layer}' is one too many: there may be {MostLayers} names.");
        return _layers[layer] = 1UL << _layers.Count;
    }
}
