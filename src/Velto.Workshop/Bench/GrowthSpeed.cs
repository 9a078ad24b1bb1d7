using System.Diagnostics;
using Velto.Content;
using Velto.Server;
using Attribute = Velto.Attribute;

namespace Velto.Workshop;

/// <summary>With 1,000 weapons the growth screens are there soon after the tap, and another order takes one frame. Needs the made world.</summary>
sealed class GrowthSpeed : Benchmark
{
    const int Weapons = 1000,
        Visits = 3;
    const double LongestFrame = 8;

    static readonly (string Name, OutGameContentsType Content, WeaponSortContentType List)[] Screens =
    [
        ("enhance", OutGameContentsType.WeaponEnhance, WeaponSortContentType.WEAPON_ENHANCE_SELECT_BASE),
        ("break limits", OutGameContentsType.WeaponLimitBreak, WeaponSortContentType.WEAPON_LIMITBREAK_SELECT_BASE),
        ("evolve", OutGameContentsType.WeaponEvolution, WeaponSortContentType.WEAPON_EVOLUTION),
    ];

    public override IEnumerable<Figure> Measure() => [.. Open(), .. Drag()];

    static IEnumerable<Figure> Open()
    {
        using var game = VeteranAtHome.Start();
        FillRacks();
        foreach (var lesson in (TutorialProgress[])[TutorialProgress.WEAPON_LIMITBREAK, TutorialProgress.EVOLUTION])
            TutorialView.Instance!.ExecuteFinishProgress(lesson);
        foreach (var (name, content, list) in Screens)
        foreach (var figure in Open(game, name, content, list))
            yield return figure;
    }

    static IEnumerable<Figure> Open(ScriptedGame game, string name, OutGameContentsType content, WeaponSortContentType list)
    {
        var engine = game.Engine;
        var player = game.Journey.Player;
        var ready = double.MaxValue;
        for (var visit = 0; visit < Visits; visit++)
        {
            VeteranAtHome.Go(engine, OutGameContentsType.Home);
            player.Wait(3);
            var watch = Stopwatch.StartNew();
            VeteranAtHome.Visit(game, content);
            ready = Math.Min(ready, watch.Elapsed.TotalMilliseconds);
        }
        player.Wait(3);
        var listed = engine.Root.AllBelow<VeltoVerticalGridList>().Max(static grid => grid.Count);
        yield return new($"{name} with {Weapons} weapons: from the tap to the screen, ms", ready, 150);
        yield return new("the same: weapons in its list", listed, Weapons / 2, AtLeast: true); // not all can evolve
        yield return new("the same: another order, ms", SlowestFrameOfSorting(engine, list), LongestFrame);
        yield return new("the same: bytes in a second at rest", StartSpeed.BytesAtRest(engine), 0);
        var calls = engine.DrawCalls;
        engine.Draw();
        yield return new("the same: draw calls a frame", engine.DrawCalls - calls, 150);
    }

    static double SlowestFrameOfSorting(Engine engine, WeaponSortContentType list)
    {
        var best = double.MaxValue;
        foreach (var key in (Sortkey[])[Sortkey.RARITY, Sortkey.HP, Sortkey.RARITY, Sortkey.HP, Sortkey.TOTAL_POWER])
        {
            var slowest = 0.0;
            for (var frame = 0; frame < 4; frame++)
            {
                var start = Stopwatch.GetTimestamp();
                if (frame == 0)
                    engine.Kernel.Events.Publish(
                        new WeaponSortPopupCloseEvent
                        {
                            contentType = list,
                            attrList = [Attribute.FIRE, Attribute.WIND, Attribute.WATER, Attribute.EARTH, Attribute.LIGHT, Attribute.DARK],
                            sortKey = key,
                            sortType = SortType.DESC,
                        }
                    );
                engine.Turn();
                engine.Draw();
                slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
            best = Math.Min(best, slowest);
        }
        return best;
    }

    static IEnumerable<Figure> Drag()
    {
        using var engine = new Engine(new() { Offscreen = true });
        using var delivery = new LocalDelivery(ContentStore.Folder);
        var pager = engine.SceneRoot.AddChild<WeaponPager>();
        WeaponPagerSamples.Show(pager, new WeaponSelection(10), WeaponCellView.WeaponCellType.MULTI_SELECTABLE, chosen: 3);
        var grid = new WeaponGrid(pager.Grid.Grid, step: 70);
        grid.WarmUp(delivery);
        return grid.Measure($"growth: {Weapons} weapons", LongestFrame);
    }

    // Only the client is told: nothing is done to them here.
    internal static void FillRacks()
    {
        var user = ServiceContainer.VeltoUserDataManager;
        var owned = user.UserData.userGetWeapon.list;
        var copies = Enumerable
            .Range(0, Weapons - owned.Length)
            .Select(i => owned[i % owned.Length].As<UserGetWeaponListResponseData>().With(row => row.user_weapon_id = $"copy-{i}"));
        user.SaveUserData(new() { userGetWeapon = new() { list = [.. owned, .. copies] } });
    }
}
