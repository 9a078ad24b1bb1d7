using System.Runtime.InteropServices;

namespace Velto;

/// <summary>One corner as the graphics card gets it.</summary>
[StructLayout(LayoutKind.Sequential)]
struct FlatVertex
{
    public Vector3 At;
    public Vector2 Uv;
    public uint Color,
        Dark;
    public ushort MaskX,
        MaskY;
    public uint How;

    public static uint Pack(Color c) => Byte(c.R) | Byte(c.G) << 8 | Byte(c.B) << 16 | Byte(c.A) << 24;

    static uint Byte(float value) => (uint)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
}

/// <summary>A graphic's corners in its own units, kept until it has to be built again.</summary>
sealed class FlatShape
{
    const int FramesToRest = 4;
    const float Smallest = 0.2f;

    FlatVertex[] _vertices = [];
    ShapeBuilder.Run[] _runs = [];
    int _count,
        _runCount;
    Vector2 _size,
        _pivot;
    int _pages,
        _steady;
    float _scale,
        _lastScale;

    public ReadOnlySpan<FlatVertex> Vertices => _vertices.AsSpan(0, _count);
    public ReadOnlySpan<ShapeBuilder.Run> Runs => _runs.AsSpan(0, _runCount);

    /// <summary>Whether it can be drawn as it is. Under a new scale letters and sprites are drawn anew as soon as it rests, not while it is tweened.</summary>
    public bool Fits(SceneObject at, int pages, float scale)
    {
        if (_size != at.Size || _pivot != at.Pivot || _pages != pages)
            return false;
        if (scale == _scale)
            return true;
        _steady = scale == _lastScale ? _steady + 1 : 0;
        _lastScale = scale;
        return _steady < FramesToRest || MathF.Abs(scale - _scale) < 0.01f || scale < Smallest;
    }

    public void Build(Graphic graphic, ShapeBuilder builder, Pages from, float scale)
    {
        // What changes its colour while it grows is built in every frame: a few sizes serve for all of them.
        var isGrowing = _pages != 0 && MathF.Abs(scale - _lastScale) >= 0.01f;
        var drawnIn = isGrowing ? MathF.Pow(2, MathF.Ceiling(MathF.Log2(scale) * 2 - 0.01f) / 2) : scale;
        _scale = scale < Smallest ? 1 : drawnIn;
        _lastScale = scale;
        _steady = 0;
        var at = graphic.Object;
        _size = at.Size;
        _pivot = at.Pivot;
        _pages = from.Round;
        var area = new Rect(-_pivot.X * _size.X, -_pivot.Y * _size.Y, _size.X, _size.Y);
        builder.Begin(area, graphic.Color, from.Density * _scale);
        graphic.Build(builder);
        foreach (var component in at.Components)
            if (component is IShapeEffect effect && component.IsRunning)
                effect.Change(builder);

        Take(builder, graphic.Look.How, graphic.Look.Dark);
    }

    public void Take(ShapeBuilder builder, Look.Kind how, Color darkColor)
    {
        builder.EndRun();
        var area = builder.Area;
        var corners = builder.All;
        if (_vertices.Length < corners.Length)
            _vertices = new FlatVertex[corners.Length];
        if (_runs.Length < builder.Runs.Length)
            _runs = new ShapeBuilder.Run[builder.Runs.Length];
        builder.Runs.CopyTo(_runs);
        _count = corners.Length;
        _runCount = builder.Runs.Length;
        var look = (uint)how << 2;
        var dark = FlatVertex.Pack(darkColor);
        var run = 0;
        for (var i = 0; i < corners.Length; i++)
        {
            while (i >= _runs[run].End)
                run++;
            var corner = corners[i];
            _vertices[i] = new()
            {
                At = new(corner.At, 0),
                Uv = corner.Uv,
                Color = FlatVertex.Pack(corner.Color),
                Dark = dark,
                How = look | FlatBatch.UnitOf(_runs[run].Source),
                MaskX = Part((corner.At.X - area.Left) / area.Width),
                MaskY = Part((area.Top - corner.At.Y) / area.Height),
            };
        }
        static ushort Part(float value) => (ushort)(Math.Clamp(value, 0, 1) * ushort.MaxValue); // 0 / 0 becomes 0
    }
}
