using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Velto;

/// <summary>Draws all effects of a run in one call: every drawing they use lies on one packaged sheet.</summary>
sealed unsafe class EffectPainter : IDisposable
{
    public const string SHEET = "Effects/shapes";
    const int COLUMNS = 8,
        ROWS = 7;
    const float RibbonPoint = 0.14f; // of its whole way

    [StructLayout(LayoutKind.Sequential)]
    struct Corner
    {
        public Vector3 Place;
        public Vector2 Uv;
        public uint Core,
            Edge;
        public float Light,
            OnTop;
    }

    readonly GL _gl;
    readonly SpaceProgram _program;
    readonly uint _array,
        _buffer;
    Corner[] _corners = new Corner[4096];
    int _count;
    Texture? _sheet;
    bool _asked;
    Vector3 _right,
        _up;

    public EffectPainter(Display display)
    {
        _gl = display.Gl;
        _program = new(display, SpaceShaders.EffectVertex, SpaceShaders.EffectFragment);
        _array = _gl.GenVertexArray();
        _gl.BindVertexArray(_array);
        _buffer = _gl.GenBuffer();
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        var stride = (uint)sizeof(Corner);
        Input(0, 3, VertexAttribPointerType.Float, false, 0);
        Input(1, 2, VertexAttribPointerType.Float, false, 12);
        Input(2, 4, VertexAttribPointerType.UnsignedByte, true, 20);
        Input(3, 4, VertexAttribPointerType.UnsignedByte, true, 24);
        Input(4, 2, VertexAttribPointerType.Float, false, 28);
        _gl.BindVertexArray(0);

        void Input(uint place, int count, VertexAttribPointerType type, bool normalized, int offset)
        {
            _gl.EnableVertexAttribArray(place);
            _gl.VertexAttribPointer(place, count, type, normalized, stride, (void*)offset);
        }
    }

    /// <returns>The number of draw calls.</returns>
    public int Draw(in CameraView view, ReadOnlySpan<Solid> run)
    {
        _count = 0;
        Matrix4x4.Invert(view.View, out var eye);
        _right = Axis(eye, Vector3.UnitX);
        _up = Axis(eye, Vector3.UnitY);
        foreach (var thing in run)
        {
            if (thing.What is not Effect { IsAlive: true } effect || thing.Alpha <= 0)
                continue;
            var tint = effect.Tint with { A = effect.Tint.A * effect.Presence * thing.Alpha };
            var world = Matrix4x4.CreateScale(effect.Size) * effect.Object.World;
            foreach (var ribbon in effect.Ribbons)
                Add(effect, world, ribbon, tint);
            foreach (var emitter in effect.Emitters)
                Add(effect, world, emitter, tint);
        }
        if (_count == 0)
            return 0;
        if (!_asked)
            _sheet = Packaged.Load<Texture>(SHEET);
        _asked = true;
        if (_sheet.Live is not { } sheet)
            return 0;
        _gl.BindVertexArray(_array);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        _gl.BufferData<Corner>(BufferTargetARB.ArrayBuffer, _corners.AsSpan(0, _count), BufferUsageARB.StreamDraw);
        _gl.ActiveTexture(TextureUnit.Texture0);
        _gl.BindTexture(TextureTarget.Texture2D, sheet.Id(_gl));
        _program.Use();
        _program.Set("view", view.View);
        _program.Set("projection", view.Projection);
        _gl.DrawArrays(PrimitiveType.Triangles, 0, (uint)_count);
        return 1;

        static Vector3 Axis(in Matrix4x4 eye, Vector3 axis) => Vector3.Normalize(Vector3.TransformNormal(axis, eye));
    }

    void Add(Effect effect, in Matrix4x4 world, Emitter e, Color tint)
    {
        var scale = new Vector3(world.M21, world.M22, world.M23).Length();
        var chance = e.Seed * 7919 + 13;
        for (var i = 0; i < e.Count; i++)
        {
            float r1 = Next(ref chance),
                r2 = Next(ref chance),
                r3 = Next(ref chance);
            var life = e.Life * (1 - e.LifeSpread * r1);
            if (!effect.Shows(e.Start + i * e.Gap, life, e.Loops, out var age))
                continue;
            var share = age / life;
            var half = Along(e.Size, share) * (1 - e.SizeSpread * r2) * scale;
            var alpha = Along(e.Alpha, share) * tint.A;
            if (half <= 0 || alpha <= 0)
                continue;

            var speed = e.Speeds[i % e.Speeds.Length];
            var way = e.Drag > 0 ? (1 - MathF.Exp(-e.Drag * age)) / e.Drag : age;
            var orbit = e.Orbit * age;
            var place = e.Places[i % e.Places.Length] * Along(e.Reach, share);
            if (orbit != 0)
                place =
                    e.Facing == EffectFacing.Camera
                        ? Round(place, orbit)
                        : Vector3.Transform(place, Quaternion.CreateFromAxisAngle(Vector3.UnitY, orbit));
            place = Vector3.Transform(place + speed * way + new Vector3(0, 0.5f * e.Gravity * age * age, 0), world);
            var angle =
                e.Angles[i % e.Angles.Length]
                + (r3 - 0.5f) * 2 * e.AngleSpread
                + e.Spin * age
                + (e.Facing == EffectFacing.Upright ? 0 : orbit);

            Vector3 across,
                along;
            switch (e.Facing)
            {
                case EffectFacing.Ground:
                    across = Vector3.TransformNormal(new(MathF.Cos(angle), 0, MathF.Sin(angle)), world) / scale * half;
                    along = Vector3.TransformNormal(new(-MathF.Sin(angle), 0, MathF.Cos(angle)), world) / scale * half * e.Aspect;
                    break;
                case EffectFacing.Wall:
                    across = Vector3.TransformNormal(new(MathF.Cos(angle), MathF.Sin(angle), 0), world) / scale * half;
                    along = Vector3.TransformNormal(new(-MathF.Sin(angle), MathF.Cos(angle), 0), world) / scale * half * e.Aspect;
                    break;
                case EffectFacing.Beam:
                    across = _right * half;
                    along = Vector3.TransformNormal(Vector3.UnitY, world) / scale * half * e.Aspect;
                    place += along;
                    break;
                case EffectFacing.Stretched:
                    var moving = Vector3.TransformNormal(speed * MathF.Exp(-e.Drag * age) + new Vector3(0, e.Gravity * age, 0), world);
                    float x = Vector3.Dot(moving, _right),
                        y = Vector3.Dot(moving, _up),
                        length = MathF.Sqrt(x * x + y * y) + 1e-5f;
                    along = (_right * x + _up * y) / length * half * e.Aspect;
                    across = (_right * y - _up * x) / length * half;
                    break;
                default:
                    across = (_right * MathF.Cos(angle) + _up * MathF.Sin(angle)) * half;
                    along = (_up * MathF.Cos(angle) - _right * MathF.Sin(angle)) * half * e.Aspect;
                    break;
            }
            Quad(e.Shape, place, across, along, Packed(e.Core, tint, alpha), Packed(e.Edge, tint, 1), e.Solid ? -1 : e.Light, e.OnTop);
        }
    }

    static Vector3 Round(Vector3 v, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new(v.X * cos - v.Y * sin, v.X * sin + v.Y * cos, v.Z);
    }

    void Add(Effect effect, in Matrix4x4 world, Ribbon r, Color tint)
    {
        if (r.Outer.Length < 2 || !effect.Shows(r.Start, r.Life, r.Loops, out var x))
            return;
        x /= r.Life;
        float tail = Along(r.Tail, x),
            head = Along(r.Head, x),
            width = Along(r.Width, x),
            alpha = Along(r.Alpha, x) * tint.A;
        if (head <= tail || alpha <= 0)
            return;
        var steps = Math.Max(2, (int)((head - tail) * r.Outer.Length) + 1);
        uint core = Packed(r.Core, tint, alpha),
            edge = Packed(r.Edge, tint, 1);
        var (left, size) = Cell(r.Shape);
        Corner outer = default,
            inner = default;
        for (var i = 0; i <= steps; i++)
        {
            var s = (float)i / steps;
            var way = float.Lerp(tail, head, s);
            // Where its window cuts the band, it runs to a point, as it does at the ends of its way.
            var uncut = MathF.Min(tail > 0 ? way - tail : 1, head < 1 ? head - way : 1);
            var at = way * (r.Outer.Length - 1);
            var k = Math.Min((int)at, r.Outer.Length - 2);
            var far = Vector3.Lerp(r.Outer[k], r.Outer[k + 1], at - k);
            var near = Vector3.Lerp(far, Vector3.Lerp(r.Inner[k], r.Inner[k + 1], at - k), width * MathF.Min(1, uncut / RibbonPoint));
            var nextOuter = new Corner
            {
                Place = Vector3.Transform(far, world),
                Uv = left + new Vector2(s * size.X, 0),
                Core = core,
                Edge = edge,
                Light = r.Light,
                OnTop = r.OnTop ? 1 : 0,
            };
            var nextInner = nextOuter with { Place = Vector3.Transform(near, world), Uv = left + new Vector2(s * size.X, size.Y) };
            if (i > 0)
                Put(outer, nextOuter, nextInner, inner);
            outer = nextOuter;
            inner = nextInner;
        }
    }

    void Quad(EffectShape shape, Vector3 place, Vector3 across, Vector3 along, uint core, uint edge, float light, bool onTop)
    {
        var (corner, size) = Cell(shape);
        var at = new Corner
        {
            Core = core,
            Edge = edge,
            Light = light,
            OnTop = onTop ? 1 : 0,
        };
        Put(
            at with
            {
                Place = place - across - along,
                Uv = corner + new Vector2(0, size.Y),
            },
            at with
            {
                Place = place + across - along,
                Uv = corner + size,
            },
            at with
            {
                Place = place + across + along,
                Uv = corner + new Vector2(size.X, 0),
            },
            at with
            {
                Place = place - across + along,
                Uv = corner,
            }
        );
    }

    void Put(in Corner a, in Corner b, in Corner c, in Corner d)
    {
        if (_count + 6 > _corners.Length)
            Array.Resize(ref _corners, _corners.Length * 2);
        _corners[_count++] = a;
        _corners[_count++] = b;
        _corners[_count++] = c;
        _corners[_count++] = a;
        _corners[_count++] = c;
        _corners[_count++] = d;
    }

    // The magic circle, the one with fine lines, takes four cells at the sheet's end.
    static (Vector2 Corner, Vector2 Size) Cell(EffectShape shape)
    {
        var cell = new Vector2(1f / COLUMNS, 1f / ROWS);
        var rim = new Vector2(1f / (COLUMNS * 256), 1f / (ROWS * 256));
        var corner =
            shape == EffectShape.MagicCircle
                ? new Vector2(COLUMNS - 2, ROWS - 2) * cell
                : new Vector2((int)shape % COLUMNS, (int)shape / COLUMNS) * cell;
        var size = shape == EffectShape.MagicCircle ? cell * 2 : cell;
        return (corner + rim, size - rim * 2);
    }

    static float Along(float[] values, float share)
    {
        if (values.Length == 1)
            return values[0];
        var at = share * (values.Length - 1);
        var i = Math.Min((int)at, values.Length - 2);
        return values[i] + (values[i + 1] - values[i]) * (at - i);
    }

    static float Next(ref uint chance) => (chance = chance * 1664525 + 1013904223) / 4294967296f;

    static uint Packed(Color c, Color tint, float alpha) => MeshVertex.Unsigned(new(c.R * tint.R, c.G * tint.G, c.B * tint.B, alpha));

    public void Dispose()
    {
        _gl.DeleteVertexArray(_array);
        _gl.DeleteBuffer(_buffer);
    }
}
