using System.Buffers.Binary;
using SkiaSharp;

namespace Velto.Content;

/// <summary>Films shots and writes them as one animated WebP.</summary>
static class Reel
{
    // WebP knows nothing of movement, so every picture costs its full price: these decide the file's size.
    const int WIDTH = 540,
        HEIGHT = 960,
        RATE = 15,
        QUALITY = 38,
        STILL_QUALITY = 90;

    public static byte[] Film(IEnumerable<Shot> shots) =>
        Task
            .Factory.StartNew(
                () =>
                {
                    using var alone = Studio.Drawing.EnterScope();
                    using var engine = new Engine(
                        new()
                        {
                            Offscreen = true,
                            WindowSize = new(WIDTH, HEIGHT),
                            Content = ContentStore.Folder,
                        }
                    );
                    var pictures = new List<(Task<byte[]> Still, float Seconds)>();
                    foreach (var shot in shots)
                    foreach (var (picture, hold) in Take(engine, shot))
                        pictures.Add((Task.Run(() => Encode(picture, hold > 0 ? STILL_QUALITY : QUALITY)), 1f / RATE + hold));
                    return Join(pictures.Select(static picture => (picture.Still.Result, picture.Seconds)), WIDTH, HEIGHT);
                },
                TaskCreationOptions.LongRunning
            )
            .Result; // an engine wants a thread to itself

    static IEnumerable<(SKBitmap Picture, float Hold)> Take(Engine engine, Shot shot)
    {
        var all = new SceneObject("Shot");
        var props = new Dictionary<string, Bundle>();
        shot.Stage(
            new(
                new("Stage", all) { Layer = "Stage" },
                shot.Place,
                path => props.GetValueOrDefault(path) ?? (props[path] = ContentStore.Read(path))
            )
        );
        var camera = Watch(all, "Stage", 0);
        Watch(all, "Sheet", 1);
        var sheet = new SceneObject("Sheet", all) { Layer = "Sheet", Size = Screen.Size };
        shot.Letter?.Invoke(sheet);
        if (shot.Dawn is { } color)
        {
            var veil = new SceneObject("Veil", sheet) { Size = Screen.Size }.Add<Image>();
            veil.Color = color;
            veil.FadeTo(0, 0.7f);
        }
        var count = (int)MathF.Round(shot.Seconds * RATE);
        for (var i = 0; i < count; i++)
        {
            engine.Turn(Clock.Rate / RATE);
            var share = i / (count - 1f);
            var lens = Lens.Mix(shot.From, shot.To, share * (2 - share));
            camera.Object.Position = lens.Eye;
            camera.FieldOfView = lens.Angle;
            camera.Object.LookAt(lens.At);
            engine.Draw();
            yield return (engine.Display!.Picture(), i == count - 1 ? shot.Hold : 0);
        }
        all.Destroy();
        foreach (var bundle in props.Values)
            bundle.DestroyAssets();
        engine.Turn();
    }

    static Camera Watch(SceneObject parent, string layer, float depth)
    {
        var camera = new SceneObject("Eye", parent).Add<Camera>();
        camera.Layers.Add(layer);
        camera.Depth = depth;
        return camera;
    }

    static byte[] Encode(SKBitmap picture, int quality)
    {
        using (picture)
        using (var data = picture.Encode(SKEncodedImageFormat.Webp, quality))
            return data.ToArray();
    }

    /// <summary>Still WebP files of one size as the pictures of an animated one.</summary>
    public static byte[] Join(IEnumerable<(byte[] Still, float Seconds)> pictures, int width, int height)
    {
        const byte ANIMATED = 2,
            OPAQUE = 2;
        List<byte> all =
        [
            .. "WEBP"u8,
            .. Chunk("VP8X"u8, [ANIMATED, 0, 0, 0, .. Three(width - 1), .. Three(height - 1)]),
            .. Chunk("ANIM"u8, [0, 0, 0, 255, 1, 0]),
        ];
        var time = 0.0;
        var written = 0;
        foreach (var (still, seconds) in pictures)
        {
            // Rounded on the whole, so that the picture doesn't drift from the music.
            var length = (int)Math.Round((time += seconds) * 1000) - written;
            written += length;
            all.AddRange(
                Chunk(
                    "ANMF"u8,
                    [
                        .. Three(0),
                        .. Three(0),
                        .. Three(width - 1),
                        .. Three(height - 1),
                        .. Three(length),
                        OPAQUE,
                        .. still.AsSpan(still.AsSpan().IndexOf("VP8 "u8)),
                    ]
                )
            );
        }
        return Chunk("RIFF"u8, [.. all]);

        static byte[] Three(int value) => [(byte)value, (byte)(value >> 8), (byte)(value >> 16)];
    }

    static byte[] Chunk(ReadOnlySpan<byte> name, ReadOnlySpan<byte> body)
    {
        var chunk = new byte[8 + body.Length + body.Length % 2];
        name.CopyTo(chunk);
        BinaryPrimitives.WriteInt32LittleEndian(chunk.AsSpan(4), body.Length);
        body.CopyTo(chunk.AsSpan(8));
        return chunk;
    }
}
