using Silk.NET.OpenGL;

namespace Velto;

/// <summary>Draws models and effects: a run of them between two images, or all that a camera in space sees.</summary>
/// <remarks>Opaque parts come first, then the transparent ones by queue and distance, then effects. One buffer holds the bones of the whole run.</remarks>
sealed unsafe class SpacePainter : ISolidPainter, IDisposable
{
    const int FLUSHED_CORNERS = 30_000;
    const int ROWS = 192,
        BLOCK = ROWS * 16; // 64 bones of three rows
    const float LINE = 2.3f; // canvas pixels

    readonly record struct Part(Model Model, int Number, int Skeleton, float Alpha, float Distance, int Queue);

    readonly Display _display;
    readonly GL _gl;
    readonly SpaceProgram _figure,
        _line,
        _scenery;
    readonly EffectPainter _effects;
    readonly Texture _white;
    readonly uint _skeletons;
    readonly List<Part> _solid = [],
        _clear = [];
    int _unflushed;
    Vector4[] _rows = new Vector4[ROWS * 32];

    public SpacePainter(Display display)
    {
        _display = display;
        _gl = display.Gl;
        _figure = new(display, SpaceShaders.Vertex, SpaceShaders.Figure);
        _line = new(display, "#define LINE\n" + SpaceShaders.Vertex, "#define LINE\n" + SpaceShaders.Figure);
        _scenery = new(display, SpaceShaders.Vertex, SpaceShaders.Scenery);
        _effects = new(display);
        _skeletons = _gl.GenBuffer();
        var white = new SkiaSharp.SKBitmap(1, 1);
        white.SetPixel(0, 0, SkiaSharp.SKColors.White);
        _white = Texture.Of(white, "white");
    }

    /// <summary>Draw calls so far, for measuring.</summary>
    public int Calls { get; private set; }

    public void Draw(in CameraView view, ReadOnlySpan<Solid> run)
    {
        Collect(view, run);
        _gl.Enable(EnableCap.DepthTest);
        _gl.DepthFunc(DepthFunction.Lequal);
        _gl.DepthMask(true);
        _gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        Begin(_figure, view);
        Begin(_line, view);
        Begin(_scenery, view);
        foreach (var part in _solid)
            Draw(part, view);
        if (_clear.Count > 0)
        {
            _clear.Sort(static (a, b) => a.Queue != b.Queue ? a.Queue.CompareTo(b.Queue) : b.Distance.CompareTo(a.Distance));
            _gl.DepthMask(false);
            foreach (var part in _clear)
                Draw(part, view);
        }
        _gl.DepthMask(false);
        _gl.Disable(EnableCap.CullFace);
        _gl.Enable(EnableCap.Blend);
        Calls += _effects.Draw(view, run);
        _gl.DepthMask(true);
        _gl.Disable(EnableCap.DepthTest);
        _gl.BindVertexArray(0);
    }

    void Collect(in CameraView view, ReadOnlySpan<Solid> run)
    {
        _solid.Clear();
        _clear.Clear();
        var skeletons = 0;
        var toClip = view.View * view.Projection;
        foreach (var thing in run)
        {
            if (thing.What is not Model { Visible: true, Mesh: { IsDestroyed: false } mesh } model || thing.Alpha <= 0)
                continue;
            if (model.Bones.Length == 0 && !IsFlat(view) && mesh.IsOutOfSight(model.Object.World * toClip))
                continue;
            if ((skeletons + 1) * ROWS > _rows.Length)
                Array.Resize(ref _rows, _rows.Length * 2);
            Bend(model, _rows.AsSpan(skeletons * ROWS, ROWS));
            var distance = Vector3.Transform(model.Object.WorldPosition, view.View).Z;
            for (var i = 0; i < mesh.Parts.Length && i < model.Materials.Count; i++)
            {
                var material = model.Materials[i];
                if (material.IsDestroyed)
                    continue;
                var part = new Part(model, i, skeletons, thing.Alpha, distance, material.Queue);
                (material.Kind.Blends || material.Queue >= 2500 ? _clear : _solid).Add(part);
            }
            skeletons++;
        }
        if (skeletons == 0)
            return;
        _gl.BindBuffer(BufferTargetARB.UniformBuffer, _skeletons);
        _gl.BufferData<Vector4>(BufferTargetARB.UniformBuffer, _rows.AsSpan(0, skeletons * ROWS), BufferUsageARB.StreamDraw);
    }

    static void Bend(Model model, Span<Vector4> rows)
    {
        if (model.Bones.Length == 0)
        {
            Put(model.Object.World, rows);
            return;
        }
        for (var i = 0; i < model.Bones.Length; i++)
            Put(model.Binds[i] * model.Bones[i].World, rows[(i * 3)..]);

        static void Put(in Matrix4x4 m, Span<Vector4> to)
        {
            to[0] = new(m.M11, m.M21, m.M31, m.M41);
            to[1] = new(m.M12, m.M22, m.M32, m.M42);
            to[2] = new(m.M13, m.M23, m.M33, m.M43);
        }
    }

    static bool IsFlat(in CameraView view) => view.Camera is not { FieldOfView: > 0 };

    static void Begin(SpaceProgram program, in CameraView view)
    {
        program.Use();
        program.Set("view", view.View);
        program.Set("projection", view.Projection);
        program.Set("pixels", new Vector2(view.Viewport.Width, view.Viewport.Height));
        program.Set("even", IsFlat(view) ? 1 : 0);
        Matrix4x4.Invert(view.View, out var eye);
        program.Set("eyeWorld", eye.Translation);
    }

    void Draw(in Part part, in CameraView view)
    {
        var material = part.Model.Materials[part.Number];
        var mesh = part.Model.Mesh!;
        var buffers = mesh.Buffers ??= new(_gl, mesh);
        var kind = material.Kind;
        var tint = (kind.Glows ? Vector4.One : material.Get("_Color", Vector4.One)) * new Vector4(1, 1, 1, part.Alpha);
        _gl.BindVertexArray(buffers.Array);
        _gl.BindBufferRange(BufferTargetARB.UniformBuffer, 0, _skeletons, part.Skeleton * BLOCK, BLOCK);
        _gl.ActiveTexture(TextureUnit.Texture0);
        var picture = material.GetTexture("_MainTex") ?? _white;
        if (IsFlowing(material))
            picture.Repeats = true;
        _gl.BindTexture(TextureTarget.Texture2D, picture.Id(_gl));
        if (kind.Blends || kind.Face || tint.W < 1)
            _gl.Enable(EnableCap.Blend);
        else
            _gl.Disable(EnableCap.Blend);
        _gl.FrontFace(IsMirrored(part.Model) ? FrontFaceDirection.CW : FrontFaceDirection.Ccw);

        var program = kind.Figure ? _figure : _scenery;
        program.Use();
        Colour(program, material, tint);
        if (kind.Figure)
        {
            program.SetColor("shade", material.Get("_Shade", new(0.70f, 0.68f, 0.88f, 1)));
            program.Set("glow", kind.Glows ? material.Get("_Color") : default);
            Face(program, material, kind.Face);
        }
        else
        {
            Air(program, material);
            program.Set("multiplied", kind.Plain ? material.Get("_VCValue", Vector4.One).X : -1);
        }
        if (kind.BothSides)
            _gl.Disable(EnableCap.CullFace);
        else
        {
            _gl.Enable(EnableCap.CullFace);
            _gl.CullFace(TriangleFace.Back);
        }
        Triangles(buffers.Parts[part.Number]);

        if (!kind.Figure)
            return;
        var tall = UnitHeight(part.Model, view);
        var halo = kind.Glows ? material.Get("_Outline").X * tall : 0;
        var ink = kind.Glows ? LINE : material.Get("_Outline", new(LINE, 0, 0, 0)).X;
        // Lines thin out on small figures, or they would drown them.
        var width = (ink * Math.Clamp(tall / 700, 0.45f, 1.6f) + halo) * view.Density;
        if (width <= 0)
            return;
        _line.Use();
        _line.Set("glow", halo > 0 ? material.Get("_OutlineColor") with { W = MathF.Min(1, halo / LINE) } : default);
        Colour(_line, material, tint);
        Face(_line, material, kind.Face);
        _line.Set("line", width);
        _gl.Enable(EnableCap.CullFace);
        _gl.CullFace(TriangleFace.Front);
        Triangles(buffers.Parts[part.Number]);
    }

    static bool IsFlowing(Material material) =>
        material.Get("_WaveScale").X > 0 || material.Get("_MainTex_ST") is { Z: not 0 } or { W: not 0 };

    static bool IsMirrored(Model model) =>
        (model.Bones.Length > 0 ? model.Binds[0] * model.Bones[0].World : model.Object.World).GetDeterminant() < 0;

    void Triangles((int First, int Count) part)
    {
        _gl.DrawElements(PrimitiveType.Triangles, (uint)part.Count, DrawElementsType.UnsignedInt, (void*)(part.First * 4));
        Calls++;
        // The processor shapes triangles on this thread and paints them on others, which can begin meanwhile.
        if (_display.PaintsByProcessor && (_unflushed += part.Count) > FLUSHED_CORNERS)
        {
            _gl.Flush();
            _unflushed = 0;
        }
    }

    static void Colour(SpaceProgram program, Material material, Vector4 tint)
    {
        program.Set("tint", tint);
        program.Set("bright", material.Get("_VCValue").X);
        program.Set("scroll", material.Get("_MainTex_ST", new(1, 1, 0, 0)));
    }

    static void Face(SpaceProgram program, Material material, bool face)
    {
        program.Set("eyes", face ? material.Get("_UVRectEye") : new(9)); // outside every picture
        program.Set("eyesBy", material.Get("_UVOfstEye"));
        program.Set("gaze", material.Get("_Gaze"));
        program.Set("mouth", face ? material.Get("_UVRectMouth") : new(9));
        program.Set("mouthBy", material.Get("_UVOfstMouth"));
    }

    static void Air(SpaceProgram program, Material material)
    {
        var range = material.Get("_HazeRange", new(1, 2, 0, 0));
        program.SetColor("shade", material.Get("_Shade", new(0.66f, 0.67f, 0.86f, 1)));
        program.SetColor("sun", material.Get("_Sun", Vector4.One));
        program.SetColor("sky", material.Get("_Sky"));
        program.SetColor("glowing", material.Get("_Glow"));
        program.Set("haze", material.Get("_Haze"));
        program.Set("hazeFrom", new Vector2(range.X, range.Y));
        program.Set("waving", material.Get("_WaveScale").X);
        program.Set("waves", material.Get("_WaveOffset"));
    }

    /// <summary>Canvas pixels for one unit of the model.</summary>
    static float UnitHeight(Model model, in CameraView view)
    {
        var world = model.Object.World;
        var size = new Vector3(world.M21, world.M22, world.M23).Length();
        var distance = IsFlat(view) ? 1 : MathF.Max(Vector3.Transform(world.Translation, view.View).Z, 0.1f);
        return view.Projection.M22 * size / distance * Screen.Size.Y / 2;
    }

    public void Dispose()
    {
        _white.Destroy();
        _effects.Dispose();
        _gl.DeleteBuffer(_skeletons);
    }
}
