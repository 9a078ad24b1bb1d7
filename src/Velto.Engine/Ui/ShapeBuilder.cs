using System.Runtime.InteropServices;

namespace Velto;

/// <summary>Collects a graphic's corners; four make a quad, from bottom left clockwise.</summary>
public sealed class ShapeBuilder
{
    public record struct Corner(Vector2 At, Vector2 Uv, Color Color);

    internal readonly record struct Run(int End, object? Source);

    readonly List<Corner> _corners = [];
    readonly List<Run> _runs = [];
    object? _source;
    int _behind;

    /// <summary>The object's rectangle, in its own units with the pivot at (0, 0).</summary>
    public Rect Area { get; internal set; }
    public Color Color { get; internal set; }

    /// <summary>Real pixels of one of the object's units, for what has to be sharp.</summary>
    internal float Density { get; private set; } = 1;

    /// <summary>What the next corners show, (0, 0) its upper left corner; none: their plain colour.</summary>
    public Texture? Picture
    {
        set => Show(value);
    }

    public void Quad(Corner bottomLeft, Corner topLeft, Corner topRight, Corner bottomRight)
    {
        _corners.Add(bottomLeft);
        _corners.Add(topLeft);
        _corners.Add(topRight);
        _corners.Add(bottomRight);
    }

    public void Triangle(Corner a, Corner b, Corner c) => Quad(a, b, c, c);

    /// <summary>All corners so far, to be changed in place.</summary>
    public Span<Corner> Corners => All[_behind..];

    /// <summary>Shifts everything, outlines too, to the right by this part of its height above the pivot.</summary>
    public void Lean(float slope)
    {
        foreach (ref var corner in All)
            corner.At += new Vector2(corner.At.Y * slope, 0);
    }

    internal Span<Corner> All => CollectionsMarshal.AsSpan(_corners);
    internal ReadOnlySpan<Run> Runs => CollectionsMarshal.AsSpan(_runs);

    /// <summary>A texture or a page.</summary>
    internal void Show(object? source)
    {
        if (ReferenceEquals(source, _source))
            return;
        EndRun();
        _source = source;
    }

    /// <summary>Outlines and shadows: what was added so far keeps its colours whatever a gradient does.</summary>
    internal void KeepBehind() => _behind = _corners.Count;

    /// <summary>Takes the last corners away again.</summary>
    internal void Reduce(int count) => CollectionsMarshal.SetCount(_corners, count);

    internal void EndRun()
    {
        if (_corners.Count > (_runs.Count == 0 ? 0 : _runs[^1].End))
            _runs.Add(new(_corners.Count, _source));
    }

    internal void Begin(Rect area, Color color, float density)
    {
        Density = density;
        _corners.Clear();
        _runs.Clear();
        _source = null;
        _behind = 0;
        Area = area;
        Color = color;
    }
}
