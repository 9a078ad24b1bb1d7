using SDL;
using Silk.NET.OpenGL;
using SkiaSharp;
using static SDL.SDL3;

namespace Velto;

/// <summary>The window with its OpenGL context; when only pictures are wanted, it stays hidden.</summary>
/// <remarks>
/// One belongs to each engine that draws, and to the engine's thread. Any number of engines may draw without a display at the same time, each on its own thread,
/// so tests that draw need no collection of their own: <c>using var engine = new Engine(new() { Offscreen = true });</c>
/// A real window wants the process's first thread.
/// </remarks>
public sealed unsafe class Display : IDisposable
{
    static readonly Vector2 Smallest = new(360, 640); // fits a display of 768 with its bars

    // SDL keeps its windows in one list for the whole process.
    static readonly Lock Sdl = new();
    static bool _started;

    readonly SDL_GLContextState* _context;
    readonly Vector2 _pictureSize;
    Surface? _surface;

    /// <summary>For window events, cursor and text input.</summary>
    public SDL_Window* Window { get; }
    public GL Gl { get; }

    /// <summary>Nobody sees it: there is nothing to wait for and no input.</summary>
    public bool Offscreen { get; }

    /// <summary>Of the window or the picture, in real pixels.</summary>
    public (int Width, int Height) PixelSize
    {
        get
        {
            if (Offscreen)
                return ((int)_pictureSize.X, (int)_pictureSize.Y);
            int width,
                height;
            SDL_GetWindowSizeInPixels(Window, &width, &height);
            return (Math.Max(1, width), Math.Max(1, height));
        }
    }

    /// <summary>What the driver says of itself.</summary>
    public GraphicsCard Card { get; }

    /// <summary>There is no graphics card, or no driver for it.</summary>
    internal bool PaintsByProcessor { get; }

    /// <summary>Drawn pixels along a side for each real one; below 1 the picture is stretched over the window.</summary>
    public float Detail { get; set; } = 1;

    /// <summary>What the last frame was drawn on.</summary>
    internal Surface Surface => _surface ?? FitSurface();

    /// <summary>In a small window of the system's own, which also opens where the game can't. Waits until it is closed.</summary>
    public static void Tell(string message) => SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "Velto", message, null);

    internal Display(EngineSettings settings)
    {
        Offscreen = settings.Offscreen;
        lock (Sdl)
        {
            Start(settings);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
            var flags =
                SDL_WindowFlags.SDL_WINDOW_OPENGL
                | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY
                | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
                | (Offscreen ? SDL_WindowFlags.SDL_WINDOW_HIDDEN : 0);
            _pictureSize = settings.WindowSize == default ? Fitting(SDL_GetPrimaryDisplay()) : settings.WindowSize;
            var size = Offscreen ? Vector2.One : _pictureSize;
            Window = SDL_CreateWindow(settings.Title, (int)size.X, (int)size.Y, flags);
            if (Window is null)
                throw Failed("No window can be opened");
            LimitTo(size);
            _context = SDL_GL_CreateContext(Window);
            if (_context is null)
                throw Failed("The graphics driver offers no OpenGL 3.3, which the game needs");
            SDL_GL_SetSwapInterval(Offscreen ? 0 : 1);
        }
        Gl = GL.GetApi(static name => SDL_GL_GetProcAddress(name));
        Card = new(
            Gl.GetStringS(StringName.Renderer),
            Gl.GetStringS(StringName.Vendor),
            Gl.GetStringS(StringName.Version),
            Gl.GetInteger(GLEnum.MaxTextureSize),
            Gl.GetInteger(GLEnum.MaxDrawBuffers)
        );
        PaintsByProcessor = Card.Name.Contains("llvmpipe");
    }

    static void Start(EngineSettings settings)
    {
        if (_started)
            return;
        SDL_SetAppMetadata(settings.Title, (Utf8String)(string?)null, settings.Title);
        // Who plays two members at once clicks from one window into the other.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        // The field shows it itself. The other parts, lists of candidates, stay with the input method.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8);
        // That driver needs EGL, which only Linux brings along; elsewhere a hidden window serves.
        if (settings.Offscreen && OperatingSystem.IsLinux())
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
            throw Failed("The graphics can't be started");
        if (!settings.Offscreen && SDL_GetCurrentVideoDriver() is "offscreen" or "dummy" && SDL_GetHint(SDL_HINT_VIDEO_DRIVER) is null)
            throw new DisplayException("There is no desktop to open a window on.");
        // Held until the process ends: the driver cleans up when a thread that has drawn ends, which may be long after the last window.
        if (!SDL_GL_LoadLibrary((byte*)null))
            throw Failed(
                $"OpenGL can't be loaded{(OperatingSystem.IsLinux() ? "; on Debian it comes with libegl1, libgl1 and libgl1-mesa-dri" : "")}"
            );
        _started = true;
    }

    /// <param name="icon">Four bytes a pixel, red first, not multiplied by its alpha.</param>
    public void ShowIcon(SKBitmap icon)
    {
        var surface = SDL_CreateSurfaceFrom(
            icon.Width,
            icon.Height,
            SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888,
            icon.GetPixels(),
            icon.RowBytes
        );
        SDL_SetWindowIcon(Window, surface);
        SDL_DestroySurface(surface);
    }

    /// <summary>Before a frame is drawn: the window may have another size by now.</summary>
    internal Surface FitSurface(bool isRough = false)
    {
        var (width, height) = PixelSize;
        var size = (Width: Math.Max(1, (int)MathF.Round(width * Detail)), Height: Math.Max(1, (int)MathF.Round(height * Detail)));
        if (_surface is not null && _surface.Size == size && _surface.IsRough == isRough)
            return _surface;
        _surface?.Dispose();
        return _surface = new(Gl, size.Width, size.Height, isRough);
    }

    /// <summary>Brings the window back whose edges, and perhaps its buttons, lie outside since the desktop has become smaller.</summary>
    internal void FitDesktop()
    {
        const SDL_WindowFlags FILLING = SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;
        SDL_Rect room,
            taken;
        var desktop = SDL_GetDisplayForWindow(Window);
        if ((SDL_GetWindowFlags(Window) & FILLING) != 0 || !SDL_GetDisplayUsableBounds(desktop, &room))
            return;
        SDL_GetWindowPosition(Window, &taken.x, &taken.y);
        SDL_GetWindowSize(Window, &taken.w, &taken.h);
        if (taken.x >= room.x && taken.y >= room.y && taken.x + taken.w <= room.x + room.w && taken.y + taken.h <= room.y + room.h)
            return;
        if (taken.w > room.w || taken.h > room.h)
        {
            var size = Fitting(desktop);
            LimitTo(size);
            SDL_SetWindowSize(Window, (int)size.X, (int)size.Y);
        }
        var middle = (int)SDL_WINDOWPOS_CENTERED_DISPLAY(desktop);
        SDL_SetWindowPosition(Window, middle, middle);
    }

    // The player can't make it smaller than he could read, unless his desktop has no room for that.
    void LimitTo(Vector2 size)
    {
        var smallest = Vector2.Min(Smallest, size);
        SDL_SetWindowMinimumSize(Window, (int)smallest.X, (int)smallest.Y);
    }

    // The whole canvas in its own pixels, or as much of it as the player's desktop has room for.
    Vector2 Fitting(SDL_DisplayID desktop)
    {
        SDL_Rect room;
        if (Offscreen || !SDL_GetDisplayUsableBounds(desktop, &room))
            return Screen.Size;
        var height = Math.Min(Screen.Size.Y, room.h * 0.92f);
        return new(MathF.Round(height * Screen.Size.X / Screen.Size.Y), MathF.Round(height));
    }

    /// <summary>A shader program from its two parts, without the version line; a mistake in them is an exception with the driver's words.</summary>
    internal uint Program(string vertex, string fragment)
    {
        var program = Gl.CreateProgram();
        Attach(ShaderType.VertexShader, vertex);
        Attach(ShaderType.FragmentShader, fragment);
        Gl.LinkProgram(program);
        if (Gl.GetProgram(program, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException($"A shader can't be linked: {Gl.GetProgramInfoLog(program)}");
        return program;

        void Attach(ShaderType type, string text)
        {
            var shader = Gl.CreateShader(type);
            Gl.ShaderSource(shader, "#version 330 core\n" + text);
            Gl.CompileShader(shader);
            if (Gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
                throw new InvalidOperationException($"A {type} can't be compiled: {Gl.GetShaderInfoLog(shader)}\n{text}");
            Gl.AttachShader(program, shader);
            Gl.DeleteShader(shader);
        }
    }

    /// <summary>Shows what was drawn.</summary>
    public void Present()
    {
        if (Offscreen)
        {
            Gl.Finish();
            return;
        }
        var (width, height) = PixelSize;
        Surface.Settle();
        Surface.Copy(new(0, 0, Surface.Size.Width, Surface.Size.Height), 0, width, height);
        SDL_GL_SwapWindow(Window);
    }

    /// <summary>What was drawn last, top row first, four bytes a pixel.</summary>
    /// <param name="alpha">Premul keeps what a camera with a clear background left uncovered.</param>
    public SKBitmap Picture(SKAlphaType alpha = SKAlphaType.Opaque)
    {
        var (width, height) = Surface.Size;
        Surface.Settle();
        Gl.PixelStore(PixelStoreParameter.PackAlignment, 1);
        var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, alpha));
        Gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, (void*)picture.GetPixels());
        // OpenGL begins with the lowest row.
        var pixels = new Span<uint>((void*)picture.GetPixels(), width * height);
        var row = new uint[width];
        for (var y = 0; y < height / 2; y++)
        {
            var upper = pixels.Slice(y * width, width);
            var lower = pixels.Slice((height - 1 - y) * width, width);
            upper.CopyTo(row);
            lower.CopyTo(upper);
            row.CopyTo(lower);
        }
        return picture;
    }

    /// <summary>Writes <see cref="Picture"/> to a PNG file and makes its folder.</summary>
    public void Save(string file)
    {
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder)
            Directory.CreateDirectory(folder);
        using var picture = Picture();
        using var stream = File.Create(file);
        if (!picture.Encode(stream, SKEncodedImageFormat.Png, 100))
            throw new IOException($"Can't write the picture {file}.");
    }

    static DisplayException Failed(string what) => new($"{what} ({SDL_GetError()}).");

    public void Dispose()
    {
        lock (Sdl)
        {
            Gl.Dispose();
            SDL_GL_DestroyContext(_context);
            SDL_DestroyWindow(Window);
        }
    }
}
