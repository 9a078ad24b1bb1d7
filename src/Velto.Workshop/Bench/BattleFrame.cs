namespace Velto.Workshop;

/// <summary>A battle's picture: four people, three beasts, effects and a stage, between flat images.</summary>
sealed class BattleFrame : Benchmark
{
    public override IEnumerable<Figure> Measure()
    {
        // A tiny picture: without a graphics card the pixels would be counted too.
        using var engine = new Engine(
            new()
            {
                Offscreen = true,
                WindowSize = new(54, 96),
                Content = Velto.Content.ContentStore.Folder,
            }
        );
        new SceneObject("Stage").Add<Stage>();
        for (var i = 0; i < 120; i++)
        {
            engine.Turn();
            engine.Draw();
        }
        var times = Milliseconds(() => engine.Turn(), engine.Draw);
        var calls = engine.DrawCalls;
        engine.Draw();
        yield return new("a battle's frame: rules and animation, ms", times[0], 2);
        yield return new("a battle's frame: with drawing, ms", times[0] + times[1], 8);
        yield return new("a battle's frame: draw calls", engine.DrawCalls - calls, 150);
        yield return new(
            "a battle's frame: bytes allocated",
            Least(() =>
            {
                engine.Turn();
                engine.Draw();
            }),
            0
        );

        // Now and then an effect begins, which may take memory; between them nothing may.
        static double Least(Action frame)
        {
            var least = long.MaxValue;
            for (var i = 0; i < 60; i++)
            {
                var before = GC.GetAllocatedBytesForCurrentThread();
                frame();
                least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
            }
            return least;
        }
    }
}
