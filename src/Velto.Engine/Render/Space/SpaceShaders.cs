namespace Velto;

/// <summary>The words of the shaders for everything that has depth. Colours are plain sRGB numbers throughout.</summary>
static class SpaceShaders
{
    /// <summary>Moves a corner with its bones, into the eye's space with z towards the viewer. LINE blows the mesh up into its own outline.</summary>
    public const string Vertex = """
        layout(location = 0) in vec3 place;
        layout(location = 1) in vec3 normal;
        layout(location = 2) in vec2 uv;
        layout(location = 3) in float mask;
        layout(location = 4) in vec4 hull;
        layout(location = 5) in vec4 style;
        layout(location = 6) in vec4 color;
        layout(location = 7) in vec4 second;
        layout(location = 8) in vec4 bones;
        layout(location = 9) in vec4 weights;
        layout(std140) uniform Skeleton { vec4 rows[192]; };
        uniform mat4 view, projection;
        uniform vec2 pixels;
        uniform float line, even;
        out vec3 atEye, normalEye, normalWorld, atWorld;
        out vec2 atPicture;
        out float inMask, ink, aside;
        out vec4 inStyle, inColor, inSecond;

        // Ends with the last bone that pulls: most corners have one or two.
        mat3x4 blend() {
            mat3x4 sum = mat3x4(0.);
            for (vec4 w = weights, b = bones; w != vec4(0.); w = vec4(w.yzw, 0.), b = b.yzwx) {
                int row = int(b.x + .5) * 3;
                sum += w.x * mat3x4(rows[row], rows[row + 1], rows[row + 2]);
            }
            return sum;
        }

        // Stays where it is in the picture, but counts as nearer by that share of eight centimetres.
        void advance(vec4 eye, float share) {
            if (share == 0.) return;
            vec4 nearer = projection * (eye - vec4(0., 0., share * .08 * length(normalEye), 0.));
            if (nearer.w > 0.) gl_Position.z = nearer.z / nearer.w * gl_Position.w;
        }

        void main() {
            mat3x4 bent = blend();
            atWorld = vec4(place, 1.) * bent;
            normalWorld = vec4(normal, 0.) * bent;
            vec4 eye = view * vec4(atWorld, 1.);
            atEye = eye.xyz * vec3(1., 1., -1.);
            normalEye = mat3(view) * normalWorld * vec3(1., 1., -1.);
            gl_Position = projection * eye;
            atPicture = uv; inMask = mask; inColor = color; inSecond = second;
            inStyle = style * vec4(1., 2., 1., 1.);
            ink = 1.;
            aside = 0.;
        #ifdef LINE
            // A line thinner than a pixel slips between the pixel's samples and falls into dots: it is made that wide, and paler.
            float wanted = line * inStyle.y, width = max(wanted, 1.15 * min(1., inStyle.y * 4.));
            ink = 1.25 * wanted / max(width, 1e-4);
            vec3 out3 = normalize(mat3(view) * (vec4(hull.xyz, 0.) * bent) + 1e-6);
            gl_Position.xy += out3.xy * (width * 2. / pixels) * gl_Position.w;
            advance(eye, min(hull.w, 0.));
            gl_Position.z += .0004 * gl_Position.w;
        #else
            if (hull.w > 0.) {
                advance(eye, hull.w);
                // How far to the face's left, where its picture's right is, the viewer stands.
                vec3 across = normalize(mat3(view) * (vec4(-1., 0., 0., 0.) * bent));
                aside = dot(across, even > 0. ? vec3(0., 0., -1.) : -normalize(eye.xyz));
            }
        #endif
        }
        """;

    const string Surface = """
        in vec3 atEye, normalEye, normalWorld, atWorld;
        in vec2 atPicture;
        in float inMask, ink, aside;
        in vec4 inStyle, inColor, inSecond;
        uniform sampler2D picture;
        uniform vec4 tint, scroll;
        uniform float bright, even;
        out vec4 result;

        // The second colour has a crisp border wherever the mask passes one half.
        vec3 painted() {
            float soft = fwidth(inMask) * .75 + 1e-5;
            return mix(inColor.rgb, inSecond.rgb, smoothstep(.5 - soft, .5 + soft, inMask));
        }
        vec3 brightened(vec3 c) { return clamp(c * (1. + bright) + max(bright - 1., 0.) * .25, 0., 1.); }
        """;

    /// <summary>People, beasts and weapons: one clear shadow edge under a light that is fixed to the camera, and a warm rim.</summary>
    public const string Figure =
        Surface
        + """

            uniform vec3 shade;
            uniform vec4 eyes, eyesBy, mouth, mouthBy, gaze, glow;

            // Irises slide towards the viewer while the corners of the eyes stay; seen in profile they give up.
            float glance(vec2 up) {
                vec2 fromEye = vec2(abs(up.x - (eyes.x + eyes.z) * .5) - gaze.x, up.y - gaze.y);
                float wish = clamp(aside * 3., -1., 1.) * (1. - smoothstep(.6, .85, abs(aside)));
                return wish * gaze.w * (1. - smoothstep(.3, 1., length(fromEye) / max(gaze.z, 1e-4)));
            }
            vec2 face(vec2 t) {
                vec2 up = vec2(t.x, 1. - t.y);
                if (all(greaterThanEqual(up, eyes.xy)) && all(lessThanEqual(up, eyes.zw))) up += eyesBy.xy - vec2(glance(up), 0.);
                else if (all(greaterThanEqual(up, mouth.xy)) && all(lessThanEqual(up, mouth.zw))) up += mouthBy.xy;
                return vec2(up.x, 1. - up.y);
            }
            // The purer a tint, the more it is a glow from the edges: multiplied by red, a blue beast would turn black.
            float purity() { return smoothstep(.2, .9, max(tint.r, max(tint.g, tint.b)) - min(tint.r, min(tint.g, tint.b))); }
            vec3 tinted(vec3 c) { return mix(c * tint.rgb, c * (.9 + .1 * tint.rgb) + .1 * tint.rgb, purity()); }
            float edge(float at, float value, float least) {
                float soft = max(fwidth(value) * .75, least);
                return smoothstep(at - soft, at + soft, value);
            }

            void main() {
                // Where eyes and mouth begin, the place on the picture jumps. Its grain is that of the skin around them, or a fine line would show.
                vec2 at = atPicture * scroll.xy + scroll.zw;
                vec4 texel = textureGrad(picture, face(at), dFdx(at), dFdy(at));
                vec3 k = tinted(texel.rgb / max(texel.a, .004) * painted());
            #ifdef LINE
                if (texel.a < .5) discard;
                vec3 dark = k * k * vec3(.30, .24, .30) + vec3(.05, .04, .09);
                vec3 line = mix(mix(k * .8, dark, clamp(ink, 0., 1.)), tint.rgb, purity() * purity());
                result = vec4(mix(brightened(line), glow.rgb, glow.a), 1.) * tint.a;
            #else
                const vec3 L = vec3(-.49863, .67814, .53852);
                vec3 N = normalize(normalEye), V = even > 0. ? vec3(0., 0., 1.) : normalize(-atEye);
                if (!gl_FrontFacing) N = -N;
                float d = dot(N, L) + inStyle.x, lit = edge(.05, d, .014);
                vec3 dark = mix(k, k * k, .35) * shade * (1. - .13 * (1. - edge(-.55, d, .014)));
                vec3 c = mix(dark, k, lit) * (.95 + .07 * N.y);
                float r = 1. - max(dot(N, V), 0.);
                // Where a limb is a few pixels wide its rim would be a row of sparks.
                float rim = inStyle.w * (1. - smoothstep(.12, .40, length(fwidth(N))));
                c += vec3(1., .96, .86) * .30 * rim * edge(.66, r, .015) * smoothstep(-.1, .25, d);
                c += vec3(.35, .5, .8) * .12 * rim * edge(.70, r, .015) * (1. - lit) * smoothstep(-.2, .5, N.y * .3 + .3);
                if (inStyle.z > 0.) {
                    float h = dot(N, normalize(L + V));
                    c += inStyle.z * (k * .5 + .3) * edge(.958, h, .004) + inStyle.z * .25 * (k * .5 + .2) * edge(.86, h, .004);
                }
                c = mix(c, k * 1.12, inColor.a) + glow.rgb;
                c = mix(c, tint.rgb + vec3(.16), purity() * .85 * smoothstep(.36, .85, r));
                result = vec4(brightened(c), 1.) * texel.a * tint.a;
            #endif
            }
            """;

    /// <summary>Scenery: four soft steps of sunlight, then haze with the distance.</summary>
    public const string Scenery =
        Surface
        + """

            uniform vec3 shade, sun, sky, glowing, eyeWorld;
            uniform vec4 haze, waves;
            uniform vec2 hazeFrom;
            uniform float waving;
            uniform float multiplied;                                    // below 0: no, it stands in the sun

            // On water two layers of one picture drift apart and sparkle where their lights meet.
            vec4 pictured() {
                vec2 at = atPicture * scroll.xy + scroll.zw;
                vec4 texel = texture(picture, at + waves.xy);
                return waving > 0. ? texel * texture(picture, at * 1.37 + waves.zw) : texel;
            }

            void main() {
                vec4 texel = pictured();
                if (multiplied >= 0.) {
                    result = vec4(min(texel.rgb * painted() * tint.rgb * multiplied, 1.), texel.a) * tint.a;
                    return;
                }
                vec3 k = texel.rgb / max(texel.a, .004) * painted() * tint.rgb;
                vec3 N = normalize(normalWorld);
                if (!gl_FrontFacing) N = -N;
                float l0 = clamp(.55 * dot(N, vec3(.5746, .7125, .4022)) + .60, 0., 1.);
                float lit = mix(floor(l0 * 4. + .5) / 4., l0, .55);
                vec3 c = mix(mix(k, k * k, .30) * shade, k * sun, lit) + sky * .07 * max(N.y, 0.) * k + glowing * (.5 - .5 * N.y) * .5 * k;
                c = mix(c, k, inColor.a);
                float far = smoothstep(hazeFrom.x, hazeFrom.y, distance(eyeWorld, atWorld)) * haze.a * (1. - .70 * inColor.a);
                c = mix(c, haze.rgb, far);
                // More light lifts the dark and spares the pale, or sand and marble would turn plain white.
                float spared = bright > 0. ? min(dot(c, vec3(.38)), 1.) * max(1. - bright * .4, 0.) : 0.;
                result = vec4(mix(brightened(c), c, spared), 1.) * texel.a * tint.a;
            }
            """;

    public const string EffectVertex = """
        layout(location = 0) in vec3 place;
        layout(location = 1) in vec2 uv;
        layout(location = 2) in vec4 core;
        layout(location = 3) in vec4 edge;
        layout(location = 4) in vec2 how;
        uniform mat4 view, projection;
        out vec2 atPicture;
        out vec4 inCore, inEdge;
        out float light;

        void main() {
            gl_Position = projection * (view * vec4(place, 1.));
            if (how.y > 0.) gl_Position.z = -.999 * gl_Position.w;       // before everything
            atPicture = uv; inCore = core; inEdge = edge; light = how.x;
        }
        """;

    /// <summary>Red tells the tone (rim, body, white), green the crisp shape, blue its halo.</summary>
    public const string EffectFragment = """
        in vec2 atPicture;
        in vec4 inCore, inEdge;
        in float light;
        uniform sampler2D picture;
        out vec4 result;

        void main() {
            vec3 t = texture(picture, atPicture).rgb;
            float a = clamp(t.g + t.b * .5 * (1. - t.g), 0., 1.) * inCore.a;
            vec3 c = mix(inEdge.rgb, inCore.rgb, clamp(t.r * 2., 0., 1.));
            if (light >= 0.) c = mix(c, vec3(1.), clamp(t.r * 2. - 1., 0., 1.));
            result = vec4(c * a, a * (1. - max(light, 0.)));
        }
        """;
}
