namespace Velto;

// A camera's filter: the picture drawn out into streaks from a point.
partial class Painter
{
    const string Streaks = """
        in vec2 at;
        uniform sampler2D picture;
        uniform float width, strength, addColor, center;
        out vec4 result;
        void main()
        {
            vec2 way = vec2(center) - at;
            vec3 sum = vec3(0.0);
            for (int i = 0; i < 10; i++)
                sum += texture(picture, at + way * width * float(i) * 0.1).rgb;
            vec3 streaked = mix(texture(picture, at).rgb, sum * 0.1, clamp(length(way) * strength, 0.0, 1.0));
            result = vec4(streaked + addColor, 1.0);
        }
        """;

    SpaceProgram? _streaks;

    // A short pass first, which fills the gaps between the samples of the long one.
    void Streak(Material filter, PixelBox canvas)
    {
        const float Short = 0.1f;
        var sharp = Spare(canvas.Width, canvas.Height);
        var soft = Spare(canvas.Width / 2, canvas.Height / 2);
        var sharpFrame = sharp.Frame(_gl);
        var softFrame = soft.Frame(_gl); // making them binds them
        var surface = _display.Surface;
        surface.Settle();
        surface.Copy(canvas, sharpFrame, sharp.Width, sharp.Height);

        _streaks ??= new(_display, Across, Streaks);
        _streaks.Use();
        _streaks.Set("strength", filter.Get("_Strength").X);
        _streaks.Set("center", filter.Get("_Center").X);
        _streaks.Set("width", filter.Get("_Width").X * Short);
        _streaks.Set("addColor", 0f);
        Cover(sharp, softFrame, new(0, 0, soft.Width, soft.Height));
        _streaks.Set("width", filter.Get("_Width").X);
        _streaks.Set("addColor", filter.Get("_AddColor").X);
        Cover(soft, surface.Frame, canvas);
    }
}
