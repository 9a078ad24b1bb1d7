using Silk.NET.OpenGL;

namespace Velto;

/// <summary>The shader of all flat things, with only the pictures and masks that a draw call needs.</summary>
/// <remarks>A processor that paints in place of a graphics card reads every picture that a shader names, for every pixel.</remarks>
sealed class FlatProgram
{
    /// <summary>How many pictures of their own one call can show; a list of thumbnails is a few calls, not one for each.</summary>
    public const int MOST_PICTURES = 12;

    const string Vertex = """
        layout(location = 0) in vec3 at;
        layout(location = 1) in vec2 uv;
        layout(location = 2) in vec4 colour;
        layout(location = 3) in vec4 dark;
        layout(location = 4) in vec2 mask;
        layout(location = 5) in uint how;
        uniform mat4 view;
        out vec2 onPicture;
        out vec2 onMask;
        out vec4 tint;
        flat out vec4 darkTint;
        flat out uint look;
        void main()
        {
            gl_Position = view * vec4(at, 1.0);
            onPicture = uv;
            onMask = mask;
            tint = colour;
            darkTint = dark;
            look = how;
        }
        """;

    // All colours are premultiplied, so that light (alpha 0) and plain pictures blend alike.
    const string Fragment = """
        in vec2 onPicture;
        in vec2 onMask;
        in vec4 tint;
        flat in vec4 darkTint;
        flat in uint look;
        uniform sampler2D sprites, glyphs, masks, pictures[max(PICTURES, 1)];
        uniform float cut;
        out vec4 result;
        const vec3 brightness = vec3(0.299, 0.587, 0.114);
        vec4 picture(uint place, vec2 dx, vec2 dy)
        {
        #if PICTURES == 0
            return vec4(1.0);
        #elif PICTURES == 1
            return textureGrad(pictures[0], onPicture, dx, dy);
        #else
            switch (place)
            {
                case 0u: return textureGrad(pictures[0], onPicture, dx, dy);
                case 1u: return textureGrad(pictures[1], onPicture, dx, dy);
                case 2u: return textureGrad(pictures[2], onPicture, dx, dy);
                case 3u: return textureGrad(pictures[3], onPicture, dx, dy);
                case 4u: return textureGrad(pictures[4], onPicture, dx, dy);
                case 5u: return textureGrad(pictures[5], onPicture, dx, dy);
                case 6u: return textureGrad(pictures[6], onPicture, dx, dy);
                case 7u: return textureGrad(pictures[7], onPicture, dx, dy);
                case 8u: return textureGrad(pictures[8], onPicture, dx, dy);
                case 9u: return textureGrad(pictures[9], onPicture, dx, dy);
                case 10u: return textureGrad(pictures[10], onPicture, dx, dy);
                default: return textureGrad(pictures[11], onPicture, dx, dy);
            }
        #endif
        }
        void main()
        {
            uint unit = look & 3u, kind = look >> 2 & 63u;
            vec2 dx = dFdx(onPicture), dy = dFdy(onPicture);
            vec4 t = vec4(1.0);
            if (unit == 1u) t = textureLod(sprites, onPicture, 0.0);
            else if (unit == 2u) t = vec4(textureLod(glyphs, onPicture, 0.0).r);
            else if (unit == 3u) t = picture(look >> 8, dx, dy);
            vec4 c = kind == 4u
                ? vec4(mix(darkTint.rgb * t.a, tint.rgb * t.a, dot(t.rgb, brightness) / max(t.a, 0.001)), t.a) * tint.a
                : t * vec4(tint.rgb, 1.0) * tint.a;
            if (kind == 5u) c.rgb = min(t.rgb + tint.rgb * t.a, t.a) * tint.a;
            if (kind == 1u) c.rgb = vec3(dot(c.rgb, brightness));
        #ifdef MASKS
            if (kind == 3u) c *= texture(masks, onMask).a;
            if (c.a < cut) discard;
        #endif
            if (kind == 2u) c.a = 0.0;
            result = c;
        }
        """;

    /// <param name="pictures">None, one or <see cref="MOST_PICTURES"/>.</param>
    /// <param name="masks">It can draw through a mask, and mark the shape of a clip.</param>
    public FlatProgram(Display display, int pictures, bool masks)
    {
        var gl = display.Gl;
        Id = display.Program(Vertex, $"#define PICTURES {pictures}\n{(masks ? "#define MASKS\n" : "")}{Fragment}");
        View = gl.GetUniformLocation(Id, "view");
        Cut = gl.GetUniformLocation(Id, "cut");
        gl.UseProgram(Id);
        string[] units = ["sprites", "glyphs", "masks", .. Enumerable.Range(0, pictures).Select(static i => $"pictures[{i}]")];
        for (var i = 0; i < units.Length; i++)
            gl.Uniform1(gl.GetUniformLocation(Id, units[i]), i);
    }

    public uint Id { get; }
    public int View { get; }
    public int Cut { get; }
}
