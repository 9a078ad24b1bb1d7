using System.Diagnostics;
using Velto.Content;

namespace Velto.Workshop;

/// <summary>The story with the most people is soon ready, plays smoothly, and waits for a tap without allocating. Needs the made world.</summary>
sealed class StorySpeed : Benchmark
{
    const string Crowded = "quest-main-3-10";

    public override IEnumerable<Figure> Measure()
    {
        using var engine = new Engine(
            new()
            {
                Offscreen = true,
                WindowSize = new(540, 960),
                Content = ContentStore.Folder,
            }
        );
        using var story = new StoryOnScreen(engine);
        // Another one first compiles the code; this one's files are still to be fetched.
        story.Player.FrameTurned = engine.Draw;
        story.Begin("quest-main-2-4");
        story.Read();

        // Frames follow each other at once, so that curtain and fades take no time.
        story.Player.FrameTurned = null;
        var watch = Stopwatch.StartNew();
        story.Begin(Crowded);
        yield return new("story: from the tap to its first step, ms", watch.Elapsed.TotalMilliseconds, 1000);

        story.Player.Await(static () => StoryOnScreen.AwaitsTap, "see the first line");
        yield return new("story: bytes in a second while a line waits", StartSpeed.BytesAtRest(engine), 0);

        story.Player.Tap("ADV_AUTO");
        var frames = new List<(double Time, int Calls)>();
        while (StoryOnScreen.IsPlaying)
        {
            engine.WaitForTasks(1000 / Clock.Rate);
            var start = Stopwatch.GetTimestamp();
            var calls = engine.DrawCalls;
            engine.Turn();
            engine.Draw();
            frames.Add((Stopwatch.GetElapsedTime(start).TotalMilliseconds, engine.DrawCalls - calls));
            story.AnswerIfAsked();
        }
        yield return new(
            "story: 99 of 100 frames, ms",
            frames.Select(static frame => frame.Time).Order().ElementAt(frames.Count * 99 / 100),
            4
        );
        yield return new("story: most draw calls", frames.Max(static frame => frame.Calls), 150);
    }
}
