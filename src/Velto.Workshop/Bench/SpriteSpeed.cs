using System.Diagnostics;
using SkiaSharp;

namespace Velto.Workshop;

/// <summary>10,000 sprites of 20 pictures and 1,000 labels, drawn into a tiny picture.</summary>
sealed class SpriteSpeed : Benchmark
{
    const int Sprites = 10_000,
        Pictures = 20,
        Labels = 1_000,
        Side = 32,
        Frames = 300;

    public override IEnumerable<Figure> Measure()
    {
        using var engine = new Engine(new() { Offscreen = true, WindowSize = Screen.Size / 20 });
        var textures = Enumerable.Range(0, Pictures).Select(static index => Texture.Of(Picture(index))).ToArray();
        for (var i = 0; i < Sprites; i++)
            new SceneObject("Sprite") { Size = new(Side), Position = new(PlaceOf(i) - Screen.Size / 2, 0) }
                .Add<Image>()
                .Sprite = textures[i % Pictures];
        for (var i = 0; i < Labels; i++)
        {
            var label = new SceneObject("Label") { Size = new(200, 40), Position = new(PlaceOf(i * 7) - Screen.Size / 2, 0) }.Add<Label>();
            label.Text = TextOf(i);
            label.Style = label.Style with { Size = 24 };
        }
        engine.Turn();

        var times = new double[Frames];
        for (var i = -30; i < Frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            engine.Draw();
            if (i >= 0)
                times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        yield return new("sprites: ms a frame", times.Order().ElementAt(Frames / 2), 3);
    }

    static Vector2 PlaceOf(int i) => new(i * 37 % 1080, i * 91 % 1920);

    static string TextOf(int i) => $"Level {i}";

    static SKBitmap Picture(int index)
    {
        var picture = new SKBitmap(new SKImageInfo(64, 64, SKColorType.Rgba8888, SKAlphaType.Premul));
        picture.Erase(SKColor.FromHsl(index * 18, 80, 60));
        return picture;
    }
}
