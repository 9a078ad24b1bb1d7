using System.Diagnostics;
using Velto.Content;

namespace Velto.Workshop;

/// <summary>A full board follows the finger while everybody talks at once. Needs the made world.</summary>
sealed class ChatSpeed : Benchmark
{
    const double LongestFrame = 8;
    const int Frames = 600,
        Rounds = 4,
        FramesBetweenMessages = 3; // twenty a second

    public override IEnumerable<Figure> Measure()
    {
        using var engine = new Engine(new() { Offscreen = true });
        using var delivery = new LocalDelivery(ContentStore.Folder);
        var said = 0;
        var list = new ChatMessageList();
        while (list.Count < 256)
            list.AddMessage(ChatBoardSamples.Say(said++));
        var board = engine.SceneRoot.AddChild<ChatBoard>();
        var table = board.Object.AllBelow<VeltoVerticalList>().Single();
        board.UpdateList(list);
        delivery.WaitForLoads();

        // Each frame counts with its best round, so that a busy machine doesn't decide.
        var times = Enumerable.Repeat(double.MaxValue, Frames).ToArray();
        for (var i = 0; i < Rounds * Frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            if (i % FramesBetweenMessages == 0)
            {
                list.AddMessage(ChatBoardSamples.Say(said++));
                board.UpdateList(list);
            }
            table.Position -= new System.Numerics.Vector2(0, 70);
            engine.Turn();
            engine.Draw();
            times[i % Frames] = Math.Min(times[i % Frames], Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        yield return new("chat: full board scrolled, 20 messages a second: slowest frame, ms", times.Max(), LongestFrame);
        yield return new("the same: messages in sight", table.Visible.End - table.Visible.First, 8, AtLeast: true);
    }
}
