using Silk.NET.OpenGL;

namespace Velto;

// Blurred pictures, and the soft copy of the screen beside the canvas of a wide window.
partial class Painter
{
    const string Across = """
        out vec2 at;
        void main()
        {
            at = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0;
            gl_Position = vec4(at * 2.0 - 1.0, 0.0, 1.0);
        }
        """;

    const string Soft = """
        in vec2 at;
        uniform sampler2D picture;
        uniform vec2 pace;
        uniform int radius;
        uniform float light;
        uniform vec4 hole;
        out vec4 result;
        void main()
        {
            if (all(greaterThan(gl_FragCoord.xy, hole.xy)) && all(lessThan(gl_FragCoord.xy, hole.zw))) discard;
            vec4 sum = vec4(0.0);
            float total = 0.0, width = float(radius) * 0.5 + 0.5;
            for (int i = -radius; i <= radius; i++)
            {
                float weight = exp(-0.5 * float(i * i) / (width * width));
                sum += texture(picture, at + pace * float(i)) * weight;
                total += weight;
            }
            result = vec4(sum.rgb * light, sum.a) / total;
        }
        """;

    readonly Dictionary<(int, int), Texture> _spare = [];
    uint _soft,
        _nothing;
    int _pace,
        _radius,
        _light,
        _hole;

    public void Blur(Texture picture, int radius, int times)
    {
        if (picture.IsDestroyed)
            return;
        if (!picture.IsCanvas)
            throw new InvalidOperationException($"Only pictures made with Texture.Canvas can be blurred, not '{picture.Name}'.");
        var other = Spare(picture.Width, picture.Height);
        while (times-- > 0)
        {
            Soften(picture, other.Frame(_gl), new(0, 0, other.Width, other.Height), new(1f / picture.Width, 0), radius, 1);
            Soften(other, picture.Frame(_gl), new(0, 0, picture.Width, picture.Height), new(0, 1f / picture.Height), radius, 1);
        }
    }

    Texture Spare(int width, int height) =>
        _spare.TryGetValue((width, height), out var spare) ? spare : _spare[(width, height)] = Texture.Canvas(width, height);

    // Most are as large as the canvas: a window that is dragged larger would leave one of each size behind.
    void ForgetSpares()
    {
        foreach (var spare in _spare.Values)
            spare.Destroy();
        _spare.Clear();
    }

    void Soften(Texture from, uint frame, PixelBox to, Vector2 pace, int radius, float light, PixelBox hole = default)
    {
        if (_soft == 0)
        {
            _soft = _display.Program(Across, Soft);
            _pace = _gl.GetUniformLocation(_soft, "pace");
            _radius = _gl.GetUniformLocation(_soft, "radius");
            _light = _gl.GetUniformLocation(_soft, "light");
            _hole = _gl.GetUniformLocation(_soft, "hole");
        }
        _gl.UseProgram(_soft);
        _gl.Uniform2(_pace, pace.X, pace.Y);
        _gl.Uniform1(_radius, radius);
        _gl.Uniform1(_light, light);
        _gl.Uniform4(_hole, hole.X, hole.Y, hole.X + hole.Width, (float)hole.Y + hole.Height);
        Cover(from, frame, to);
    }

    // One triangle over the whole area, with the program in use.
    void Cover(Texture from, uint frame, PixelBox to)
    {
        if (_nothing == 0)
            _nothing = _gl.GenVertexArray();
        _gl.ActiveTexture(TextureUnit.Texture0);
        _gl.BindTexture(TextureTarget.Texture2D, from.Id(_gl));
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        _gl.Viewport(to.X, to.Y, (uint)to.Width, (uint)to.Height);
        _gl.Disable(EnableCap.Blend);
        _gl.Disable(EnableCap.ScissorTest);
        _gl.Disable(EnableCap.StencilTest);
        _gl.Disable(EnableCap.DepthTest);
        _gl.ColorMask(true, true, true, true);
        _gl.BindVertexArray(_nothing);
        _gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }

    // A wide window shows the canvas in its middle, and around it the scenery, large, soft and dark.
    void FillBorders(PixelBox canvas, int width, int height)
    {
        const int small = 96;
        var tall = small * canvas.Height / Math.Max(1, canvas.Width);
        var copy = Spare(small, tall);
        var frame = copy.Frame(_gl); // making it binds it
        var surface = _display.Surface;
        surface.Settle();
        surface.Copy(canvas, frame, small, tall);
        Blur(copy, 6, 2);

        // The copy covers the window: its middle lies behind the canvas.
        var scale = Math.Max((float)width / canvas.Width, (float)height / canvas.Height);
        var w = (int)(canvas.Width * scale);
        var h = (int)(canvas.Height * scale);
        Soften(copy, surface.Frame, new((width - w) / 2, (height - h) / 2, w, h), default, 0, 0.45f, canvas);
    }
}
