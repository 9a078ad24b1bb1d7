using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>Flat drawing of a busy screen, and the first sight of every shape after a start.</summary>
/// <remarks>The picture is tiny, so that a machine without a graphics card measures our work rather than its own painting.</remarks>
sealed class DrawSpeed : Benchmark
{
    public override IEnumerable<Figure> Measure()
    {
        var start = Stopwatch.GetTimestamp();
        using var engine = new Engine(new() { Offscreen = true, WindowSize = Screen.Size / 20 });
        engine.Draw();
        yield return new("drawing: start, in ms", Stopwatch.GetElapsedTime(start).TotalMilliseconds, 1000);

        var objects = new List<SceneObject>();
        for (var i = 0; i < 500; i++)
        {
            var row = new SceneObject("Row") { Size = new(300, 60), Position = new(i % 3 * 320 - 320, i, 0) };
            row.Add<Image>().Sprite = Sprite.Named(i % 2 == 0 ? "row" : "btn_gray");
            row.Add<Label>().Text = $"Row {i}";
            objects.Add(row);
        }
        engine.Draw();
        var times = Milliseconds(
            engine.Draw,
            () =>
            {
                foreach (var moved in objects)
                    moved.Offset += Vector2.One;
                engine.Draw();
            }
        );
        yield return new("drawing: 1,000 graphics at rest, in ms", times[0], 2.5);
        yield return new("drawing: 1,000 graphics, all moved, in ms", times[1], 2.5);
    }
}

/// <summary>Every shape of the design system in the pixels of a large window, as after a start that shows them all.</summary>
sealed class ShapeSpeed : Benchmark
{
    public override IEnumerable<Figure> Measure()
    {
        using var engine = new Engine(new() { Offscreen = true, WindowSize = Screen.Size });
        engine.Draw();
        var start = Stopwatch.GetTimestamp();
        foreach (var name in Drawings.Names)
            new SceneObject(name) { Size = Sprite.Named(name).Size }
                .Add<Image>()
                .Sprite = Sprite.Named(name);
        engine.Draw();
        yield return new(
            $"drawing: all {Drawings.Names.Count()} shapes for the first time, in ms",
            Stopwatch.GetElapsedTime(start).TotalMilliseconds,
            1000
        );
    }
}
