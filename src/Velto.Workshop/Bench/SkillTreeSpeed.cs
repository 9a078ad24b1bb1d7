using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>A great tree is there soon after the tap, and is dragged without allocating. Needs the made world.</summary>
sealed class SkillTreeSpeed : Benchmark
{
    const int Visits = 3,
        Rounds = 15,
        DraggedFrames = 40; // less than a second, in which the chat looks after its connection
    const float Reach = 300;

    public override IEnumerable<Figure> Measure()
    {
        using var game = VeteranAtHome.Start();
        var engine = game.Engine;
        var player = game.Journey.Player;
        var weapon = ServiceContainer
            .WorkManager.UserWeaponDataManager.GetAllDataList()
            .First(static weapon => weapon.Rarity == Rarity.SSR);
        var target = new WeaponCultivationSubcontentData { userWeaponId = weapon.UserWeaponId };
        engine.Kernel.Events.Publish(new ContentChangeEvent { content = OutGameContentsType.SkillTree, nextSubContentData = target });
        var screens = engine.Kernel.Container.Manager<SkillTreeViewModel>();
        player.Await(() => screens.First is { OnStartContentView: true }, "see the weapons");
        player.Wait(1);
        var ready = Enumerable.Range(0, Visits).Min(_ => Visit(engine, player, screens.First!));
        yield return new("skill tree: from its weapon to the tree, ms", ready, 150);

        var slowest = double.MaxValue;
        var bytes = long.MaxValue;
        Pointer.Press(Vector2.Zero);
        for (var round = 0; round < Rounds; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            slowest = Math.Min(slowest, Drag(engine));
            bytes = Math.Min(bytes, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Pointer.Release(Vector2.Zero);
        yield return new("the same dragged: slowest frame, ms", slowest, 8);
        yield return new($"the same: bytes allocated in {DraggedFrames} frames", bytes, 0);
        var calls = engine.DrawCalls;
        engine.Draw();
        yield return new("the same: draw calls a frame", engine.DrawCalls - calls, 150);
    }

    static double Visit(Engine engine, ScriptedPlayer player, SkillTreeViewModel screen)
    {
        if (screen.SubContentType == SkillTreeSubContentType.WORLD_CONTENT)
            screen.ExecuteBatckToSelectBase();
        player.Wait(1);
        var watch = Stopwatch.StartNew();
        engine.Kernel.Events.Publish(new SkillTreeSubContentTypeChangeEvent { Type = SkillTreeSubContentType.WORLD_CONTENT });
        player.Await(() => screen.SubContentType == SkillTreeSubContentType.WORLD_CONTENT, "see the tree");
        engine.Draw();
        var taken = watch.Elapsed.TotalMilliseconds;
        player.Wait(3);
        return taken;
    }

    /// <summary>Once round in a circle; the slowest frame in milliseconds, without its drawing.</summary>
    static double Drag(Engine engine)
    {
        var slowest = 0.0;
        for (var frame = 0; frame < DraggedFrames; frame++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * frame / DraggedFrames);
            var start = Stopwatch.GetTimestamp();
            Pointer.MoveTo(new Vector2(cos, sin) * Reach);
            engine.Turn();
            slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            engine.Draw();
        }
        return slowest;
    }
}
