using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>A great tree is there soon after the tap, and is dragged without allocating. Needs the made world.</summary>
sealed class SkillTreeSpeed : Benchmark
{
    const int Visits = 3;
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
        foreach (var figure in RoundDrag.Measure(engine, Reach))
            yield return figure;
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
}
