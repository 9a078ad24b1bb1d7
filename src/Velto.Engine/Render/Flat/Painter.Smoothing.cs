namespace Velto;

// Several samples a pixel double the work of a processor that paints a world. There the finished picture is smoothed instead.
partial class Painter
{
    const string Smooth = """
        in vec2 at;
        uniform sampler2D picture;
        uniform vec2 pixel;
        out vec4 result;
        const vec3 Light = vec3(0.30, 0.59, 0.11);
        vec3 Seen(vec2 where) { return texture(picture, where).rgb; }
        void main()
        {
            vec3 middle = Seen(at);
            float here = dot(middle, Light);
            float a = dot(Seen(at + vec2(-pixel.x, -pixel.y)), Light), b = dot(Seen(at + vec2(pixel.x, -pixel.y)), Light);
            float c = dot(Seen(at + vec2(-pixel.x, pixel.y)), Light), d = dot(Seen(at + pixel), Light);
            float least = min(here, min(min(a, b), min(c, d))), most = max(here, max(max(a, b), max(c, d)));
            result = vec4(middle, 1.0);
            if (most - least < max(0.06, most * 0.125)) return;

            // Blended along the edge, and a little farther where that stays within what is seen around it.
            vec2 edge = vec2(c + d - a - b, a + c - b - d);
            float bound = max((a + b + c + d) * 0.03, 0.008);
            edge = clamp(edge / (min(abs(edge.x), abs(edge.y)) + bound), -8.0, 8.0) * pixel;
            vec3 close = 0.5 * (Seen(at - edge / 6.0) + Seen(at + edge / 6.0));
            vec3 wide = 0.5 * close + 0.25 * (Seen(at - edge * 0.5) + Seen(at + edge * 0.5));
            float light = dot(wide, Light);
            result.rgb = light < least || light > most ? close : wide;
        }
        """;

    SpaceProgram? _smooth;

    void SmoothEdges(PixelBox canvas)
    {
        var rough = Spare(canvas.Width, canvas.Height);
        var roughFrame = rough.Frame(_gl); // making it binds it
        var surface = _display.Surface;
        surface.Settle();
        surface.Copy(canvas, roughFrame, rough.Width, rough.Height);
        _smooth ??= new(_display, Across, Smooth);
        _smooth.Use();
        _smooth.Set("pixel", new Vector2(1f / rough.Width, 1f / rough.Height));
        Cover(rough, surface.Frame, canvas);
    }
}
