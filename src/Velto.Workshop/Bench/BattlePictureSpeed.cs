using System.Diagnostics;
using Velto.Content;

namespace Velto.Workshop;

/// <summary>Four animated characters and a boss with their effects on a stage, through every kind of skill.</summary>
/// <remarks>The picture is tiny, so that a machine without a graphics card measures our work rather than its own painting.</remarks>
sealed class BattlePictureSpeed : Benchmark
{
    const int ROUND = 30 * 60,
        CALM = 120;

    public override IEnumerable<Figure> Measure()
    {
        ContentStore.Make([Catalogue.All["Effects/shapes"]]);
        using var engine = new Engine(
            new()
            {
                Offscreen = true,
                WindowSize = Screen.Size / 20,
                Content = ContentStore.Folder,
            }
        );
        using var delivery = new LocalDelivery(ContentStore.Folder);
        var page = (Skills)ScreenStage.Open(nameof(Skills), null).Shown;
        while (!page.IsLoaded)
            delivery.WaitForLoads();

        // The first round compiles the code and fills the pool.
        for (var i = 0; i < ROUND; i++)
            Frame();
        var frames = Enumerable.Range(0, ROUND).Select(_ => Frame()).ToArray();
        yield return new(
            "four characters, effects, stage: 99 of 100 frames, in ms",
            frames.Select(static frame => frame.Time).Order().ElementAt(ROUND * 99 / 100),
            8
        );
        yield return new("four characters, effects, stage: most draw calls", frames.Max(static frame => frame.Calls), 150);

        page.Rests = true;
        engine.TurnSeconds(10);
        Frame();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < CALM; i++)
            Frame();
        var bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        yield return new("four characters, effects, stage: bytes in steady frames", bytes, 0);

        (double Time, int Calls) Frame()
        {
            var start = Stopwatch.GetTimestamp();
            var calls = engine.DrawCalls;
            engine.Turn();
            engine.Draw();
            return (Stopwatch.GetElapsedTime(start).TotalMilliseconds, engine.DrawCalls - calls);
        }
    }
}
