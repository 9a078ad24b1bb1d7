using Silk.NET.OpenGL;

namespace Velto;

/// <summary>What a camera's picture is taken with.</summary>
/// <param name="Viewport">The whole canvas in real pixels of the target.</param>
/// <param name="Density">Real pixels of a canvas pixel.</param>
readonly record struct CameraView(Camera? Camera, Matrix4x4 View, Matrix4x4 Projection, PixelBox Viewport, float Density);

/// <summary>Draws models and effects. A run is what lies between two flat graphics; the painter has cleared the depth for it.</summary>
/// <remarks>Any state of OpenGL may be changed but the bound frame, the viewport and the scissor box.</remarks>
interface ISolidPainter
{
    void Draw(in CameraView view, ReadOnlySpan<Solid> run);
}

/// <summary>Draws what all cameras see, in their order.</summary>
sealed partial class Painter
{
    readonly Display _display;
    readonly GL _gl;
    readonly FlatBatch _batch;
    readonly ShapeBuilder _builder = new();
    readonly List<(Graphic Graphic, float Alpha, float Distance)> _pictures = [];
    readonly Stack<(Clip Clip, PixelBox Outside, bool IsMarked)> _clips = [];
    readonly Comparison<(Graphic, float, float Distance)> _farthestFirst = static (a, b) => b.Distance.CompareTo(a.Distance);
    readonly Action<ReadOnlySpan<Solid>, PixelBox> _drawSolids;
    CameraView _view;
    Matrix4x4 _toClip;
    float _lastDensity;
    long _lastMadeReady = -1;
    PixelBox _lastCanvas;

    public Pages Pages { get; } = new();
    public ISolidPainter? Solids { get; set; }
    public int DrawCalls { get; private set; }
    public int TotalCalls { get; private set; }

    public Painter(Display display)
    {
        _display = display;
        _gl = display.Gl;
        _batch = new(display);
        _drawSolids = DrawSolids;
    }

    /// <summary>The part of the window that shows the canvas: as large as fits, in the middle.</summary>
    public static PixelBox CanvasIn(int width, int height)
    {
        var scale = Math.Min(width / Screen.Size.X, height / Screen.Size.Y);
        var w = (int)MathF.Round(Screen.Size.X * scale);
        var h = (int)MathF.Round(Screen.Size.Y * scale);
        return new((width - w) / 2, (height - h) / 2, w, h);
    }

    public void Draw(Engine engine)
    {
        var cameras = engine.DrawOrder.Cameras;
        var surface = _display.FitSurface(isRough: _display.PaintsByProcessor && LastInSpace(cameras) >= 0);
        var (width, height) = surface.Size;
        var canvas = CanvasIn(width, height);
        if (canvas != _lastCanvas)
            ForgetSpares();
        _lastCanvas = canvas;
        var density = canvas.Width / Screen.Size.X;
        // While the player drags the window's edge the old letters do; they are drawn anew when the size rests.
        if (density == _lastDensity || _lastDensity == 0)
            Pages.Reset(density, _gl);
        _lastDensity = density;

        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, surface.Frame);
        _gl.Disable(EnableCap.ScissorTest);
        _gl.ColorMask(true, true, true, true);
        _gl.DepthMask(true);
        _gl.StencilMask(0xFF);
        _gl.ClearColor(0, 0, 0, 1);
        _gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit | ClearBufferMask.StencilBufferBit);

        DrawCalls = 0;
        if (cameras.Length == 0)
        {
            Begin(null, surface.Frame, canvas, null);
            Collect(engine.DrawOrder.SeenBy());
            Flush();
        }
        var hasBorders = canvas.Width < width || canvas.Height < height;
        var scenery = hasBorders ? CountScenery(cameras) : cameras.Length;
        DrawCameras(engine, cameras[..scenery], canvas, isBlack: true);
        if (hasBorders)
            FillBorders(canvas, width, height);
        DrawCameras(engine, cameras[scenery..], canvas, isBlack: false);
        _batch.EndFrame();
    }

    static int LastInSpace(ReadOnlySpan<Camera> cameras)
    {
        var last = cameras.Length - 1;
        while (last >= 0 && cameras[last] is not { FieldOfView: > 0, Target: null })
            last--;
        return last;
    }

    static int CountScenery(ReadOnlySpan<Camera> cameras)
    {
        var count = 0;
        while (count < cameras.Length && !cameras[count].BeginsForeground)
            count++;
        return count;
    }

    // Flat cameras that follow each other share one batch: a layer more is no draw call more.
    void DrawCameras(Engine engine, ReadOnlySpan<Camera> cameras, PixelBox canvas, bool isBlack)
    {
        var lastInSpace = LastInSpace(cameras);
        for (var i = 0; i < cameras.Length; i++)
        {
            var camera = cameras[i];
            if (camera.Target is { } target)
            {
                if (target.Live is not null)
                    DrawInto(engine, camera, target, []);
                continue;
            }
            var isBlackAlready = isBlack && i == 0 && camera.Background == Color.Black;
            if (i == 0 || !ShareABatch(cameras[i - 1], camera))
                Begin(camera, _display.Surface.Frame, canvas, isBlackAlready ? null : camera.Background);
            Collect(engine.DrawOrder.SeenBy(camera));
            if (i == cameras.Length - 1 || !ShareABatch(camera, cameras[i + 1]))
                Flush();
            if (camera.Filter.Live is { } filter)
                Streak(filter, canvas);
            if (i == lastInSpace && _display.Surface.IsRough)
                SmoothEdges(canvas);
        }
    }

    static bool ShareABatch(Camera first, Camera next) =>
        first is { FieldOfView: <= 0, Target: null, Filter: null } && next is { FieldOfView: <= 0, Target: null, Background: null };

    public void DrawInto(Engine engine, Camera camera, Texture picture, ReadOnlySpan<SceneObject> roots)
    {
        Begin(camera, picture.Frame(_gl), new(0, 0, picture.Width, picture.Height), camera.Background);
        // Pictures in space are tested against the depth, also where no model comes to clear it.
        _gl.Disable(EnableCap.ScissorTest);
        _gl.DepthMask(true);
        _gl.Clear(ClearBufferMask.DepthBufferBit);
        Collect(engine.DrawOrder.SeenBy(camera, roots));
        Flush();
    }

    void Begin(Camera? camera, uint frame, PixelBox viewport, Color? background)
    {
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        _gl.Viewport(viewport.X, viewport.Y, (uint)viewport.Width, (uint)viewport.Height);
        if (background is { } colour)
        {
            _gl.Enable(EnableCap.ScissorTest);
            _gl.Scissor(viewport.X, viewport.Y, (uint)viewport.Width, (uint)viewport.Height);
            _gl.ColorMask(true, true, true, true);
            _gl.ClearColor(colour.R * colour.A, colour.G * colour.A, colour.B * colour.A, colour.A);
            _gl.Clear(ClearBufferMask.ColorBufferBit);
        }
        _view = ViewOf(camera, viewport);
        _batch.Box = viewport;
        _batch.InSpace = false;
        // The z of flat things says nothing: they are seen in the order of the tree.
        _toClip = IsSpace ? _view.View * _view.Projection : Matrix4x4.CreateScale(2 / Screen.Size.X, 2 / Screen.Size.Y, 0);
    }

    bool IsSpace => _view.Camera is { FieldOfView: > 0 };

    void Collect(ReadOnlySpan<Drawn> all)
    {
        var isSpace = IsSpace;
        foreach (ref readonly var seen in all)
        {
            if (seen.Alpha <= 0)
                continue;
            if (!isSpace)
                Within(seen.Clip);
            if (seen.Component is not Graphic graphic)
                _batch.Add(seen.Component, seen.Alpha);
            else if (!isSpace)
                Add(graphic, seen.Alpha);
            else
                _pictures.Add((graphic, seen.Alpha, Vector3.Transform(seen.Object.WorldPosition, _view.View).Z));
        }
        if (isSpace)
        {
            if (!_view.Camera!.PicturesInOrder)
                _pictures.Sort(_farthestFirst);
            _batch.InSpace = true;
            foreach (var (graphic, alpha, _) in _pictures)
                Add(graphic, alpha);
            _pictures.Clear();
        }
        Within(null);
        _batch.EndSolids();
    }

    void Flush()
    {
        _batch.Flush(_toClip, _drawSolids);
        DrawCalls += _batch.DrawCalls;
        TotalCalls += _batch.DrawCalls;
    }

    static CameraView ViewOf(Camera? camera, PixelBox viewport)
    {
        var density = viewport.Height / Screen.Size.Y;
        if (camera is not { FieldOfView: > 0 })
            return new(camera, Matrix4x4.Identity, Matrix4x4.CreateScale(2 / Screen.Size.X, 2 / Screen.Size.Y, 1e-4f), viewport, density);
        var place = camera.Object.World;
        Matrix4x4.Decompose(place, out _, out var turn, out var at);
        Matrix4x4.Invert(Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(at), out var view);
        var near = camera.Near;
        var far = camera.Far;
        var f = 1 / MathF.Tan(float.DegreesToRadians(camera.FieldOfView) / 2);
        return new(
            camera,
            view,
            new()
            {
                M11 = f * viewport.Height / viewport.Width,
                M22 = f,
                M33 = (far + near) / (far - near),
                M34 = 1,
                M43 = -2 * far * near / (far - near),
            },
            viewport,
            density
        );
    }

    // Goes from the clips around the last graphic to those around the next.
    void Within(Clip? clip)
    {
        while (_clips.Count > 0 && !IsAround(_clips.Peek().Clip, clip))
        {
            var (_, box, isMarked) = _clips.Pop();
            if (isMarked)
                _batch.Unmark();
            _batch.Box = box;
        }
        Enter(clip);

        static bool IsAround(Clip outer, Clip? inner)
        {
            for (var at = inner; at is not null; at = at.Outer)
                if (ReferenceEquals(at, outer))
                    return true;
            return false;
        }
    }

    void Enter(Clip? clip)
    {
        if (clip is null || _clips.Count > 0 && ReferenceEquals(_clips.Peek().Clip, clip))
            return;
        Enter(clip.Outer);
        var box = _batch.Box;
        _clips.Push((clip, box, Narrow(clip)));
    }

    void Add(Graphic graphic, float alpha)
    {
        var place = graphic.Object.World;
        var scale = _batch.InSpace ? 1 : MathF.Sqrt(place.M11 * place.M11 + place.M12 * place.M12);
        var shape = ShapeOf(graphic, scale);
        if (graphic is Label && !_batch.InSpace && place is { M11: > 0, M12: 0 })
            place.Translation = OnPixel(place.Translation);
        _batch.Add(shape, place, alpha, graphic.Look.MaskTexture.Live);
    }

    FlatShape ShapeOf(Graphic graphic, float scale)
    {
        var shape = graphic.Shape ??= new();
        if (!graphic.IsStale && shape.Fits(graphic.Object, Pages.Round, scale))
            return shape;
        graphic.IsStale = false;
        shape.Build(graphic, _builder, Pages, scale);
        return shape;
    }

    // Letters are drawn for whole pixels; between two they would blur.
    Vector3 OnPixel(Vector3 canvas)
    {
        var density = _view.Density;
        var half = new Vector3(Screen.Size / 2, 0);
        var pixel = (canvas + half) * density;
        return new Vector3(MathF.Round(pixel.X), MathF.Round(pixel.Y), 0) / density - half;
    }

    /// <returns>Whether the clip has a shape, so that it must be ended.</returns>
    bool Narrow(Clip clip)
    {
        var at = clip.Object;
        var place = at.World;
        var isStraight = MathF.Abs(place.M12) + MathF.Abs(place.M21) < 1e-4f;
        if (clip is { Shape: null, FollowsGraphic: false, Inverted: false } && isStraight)
        {
            var low = Vector3.Transform(new Vector3(-at.Pivot * at.Size, 0), place);
            var high = Vector3.Transform(new Vector3((Vector2.One - at.Pivot) * at.Size, 0), place);
            _batch.Box = _batch.Box.Cut(PixelsOf(Vector3.Min(low, high), Vector3.Max(low, high)));
            return false;
        }
        var shape = clip.Outline ??= new();
        _builder.Begin(new(-at.Pivot.X * at.Size.X, -at.Pivot.Y * at.Size.Y, at.Size.X, at.Size.Y), Color.White, Pages.Density);
        if (clip.FollowsGraphic)
            at.Get<Graphic>()?.Build(_builder);
        else
            Slices.Add(_builder, clip.Shape, clip.Shape is not null);
        shape.Take(_builder, default, default);
        _batch.Mark(shape, place, clip.Inverted);
        return true;
    }

    PixelBox PixelsOf(Vector3 low, Vector3 high)
    {
        var view = _view.Viewport;
        var scale = new Vector2(_view.Viewport.Width, _view.Viewport.Height) / Screen.Size;
        var left = (int)MathF.Round((low.X + Screen.Size.X / 2) * scale.X);
        var bottom = (int)MathF.Round((low.Y + Screen.Size.Y / 2) * scale.Y);
        var right = (int)MathF.Round((high.X + Screen.Size.X / 2) * scale.X);
        var top = (int)MathF.Round((high.Y + Screen.Size.Y / 2) * scale.Y);
        return new(view.X + left, view.Y + bottom, right - left, top - bottom);
    }

    /// <summary>False when another has had this frame.</summary>
    public bool TryMakeReady(Model model)
    {
        if (IsReady(model))
            return true;
        if (_lastMadeReady == Clock.Frame)
            return false;
        _lastMadeReady = Clock.Frame;
        MakeReady(model);
        return true;
    }

    // Figures that share their mesh may each have a picture of their own.
    static bool IsReady(Model model) =>
        model.Mesh.Live is not { Buffers: null }
        && model.Materials.All(static material => material.GetTexture("_MainTex") is not { IsInGraphicsMemory: false });

    public void MakeReady(Model model)
    {
        if (model.Mesh.Live is { } mesh)
            mesh.Buffers ??= new(_gl, mesh);
        foreach (var material in model.Materials)
            material.GetTexture("_MainTex")?.Id(_gl);
    }

    void DrawSolids(ReadOnlySpan<Solid> run, PixelBox box)
    {
        Solids ??= new SpacePainter(_display); // a game's first screens need none
        _gl.DepthMask(true);
        _gl.ColorMask(true, true, true, true);
        _gl.Disable(EnableCap.StencilTest);
        _gl.Clear(ClearBufferMask.DepthBufferBit);
        Solids.Draw(_view, run);
    }
}
