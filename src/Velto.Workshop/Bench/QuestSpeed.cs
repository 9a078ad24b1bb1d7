using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>The shortcut, a list of quests and the choice of a party are there soon after the tap, and a list scrolls without allocating. Needs the made world.</summary>
sealed class QuestSpeed : Benchmark
{
    // A round is shorter than a second, so that some pass without a new time in the header.
    const int Visits = 3,
        Rounds = 10,
        ScrolledFrames = 40;
    const string Town = "city-port-lysse";

    public override IEnumerable<Figure> Measure()
    {
        using var game = VeteranAtHome.Start();
        var engine = game.Engine;
        var player = game.Journey.Player;
        var events = engine.Kernel.Events;
        events.Publish(new ContentChangeEvent { content = OutGameContentsType.Present }); // a quiet screen behind it
        player.Wait(3);
        var shortcut = engine.Kernel.Container.Manager<QuestShortcutViewModel>().First!;
        var quest = ServiceContainer.WorkManager.UserQuestDataManager.GetData("quest-overtime-1")!;
        var town = new TargetMapData { MapContentType = MapContentType.QUEST, TargetCity = Town };
        double opened = double.MaxValue,
            listed = double.MaxValue,
            offered = double.MaxValue;
        for (var visit = 0; visit < Visits; visit++)
        {
            events.Publish(new QuestShortcutEvent { type = ModalBehaviourType.CLOSE });
            opened = Math.Min(opened, Time(new QuestShortcutEvent { type = ModalBehaviourType.OPEN }, () => shortcut.IsShow));
            listed = Math.Min(listed, Time(new QuestOpenEvent { TargetMapData = town }, Shows<QuestListCell>));
            offered = Math.Min(offered, Time(new QuestStartRequestEvent { quest = quest }, Shows<DeckInfoCell>));
            player.Tap("CANCEL");
        }
        yield return new("quest shortcut: from the tap to its buttons, ms", opened, 150);
        yield return new("quests of a town: from the tap to their rows, ms", listed, 150);
        yield return new("choice of a party: from the tap to the popup, ms", offered, 150);

        yield return new("quest shortcut: bytes in a second at rest", StartSpeed.BytesAtRest(engine), 0);

        shortcut.IsReload = true;
        player.Wait(1);
        var list = engine.Root.AllBelow<QuestListView>().First().Object.AllBelow<TableView>().First();
        // The best round counts: pictures arrive in the first ones, and banners turn behind the list now and then.
        var slowest = double.MaxValue;
        var bytes = long.MaxValue;
        for (var round = 0; round < Rounds; round++)
        {
            player.Wait(2);
            var before = GC.GetAllocatedBytesForCurrentThread();
            slowest = Math.Min(slowest, Scroll(engine, list));
            bytes = Math.Min(bytes, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        yield return new("quests of a town scrolled: slowest frame, ms", slowest, 8);
        yield return new($"the same: bytes allocated in {ScrolledFrames} frames", bytes, 0);
        var calls = engine.DrawCalls;
        engine.Draw();
        yield return new("the same: draw calls a frame", engine.DrawCalls - calls, 150);

        bool Shows<T>()
            where T : Component => engine.Root.AllBelow<T>().Any();

        // Frames follow each other at once, so that slides and fades take no time.
        double Time<T>(T request, Func<bool> isThere)
        {
            player.Wait(1);
            var watch = Stopwatch.StartNew();
            events.Publish(request);
            player.Await(isThere, $"see what a {typeof(T).Name} opens");
            var taken = watch.Elapsed.TotalMilliseconds;
            player.Wait(2);
            return taken;
        }
    }

    /// <summary>To the end and back; the slowest frame in milliseconds.</summary>
    internal static double Scroll(Engine engine, TableView list)
    {
        var slowest = 0.0;
        for (var frame = 0; frame < ScrolledFrames; frame++)
        {
            var start = Stopwatch.GetTimestamp();
            list.Position = list.Reach * MathF.Sin(MathF.PI * frame / ScrolledFrames);
            engine.Turn();
            slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return slowest;
    }
}
