using System.Diagnostics;
using Velto.Content;
using Velto.Desktop;

namespace Velto.Workshop;

/// <summary>
/// The lists of a player with 1,000 weapons and 200 characters are there soon after the tap, are sorted within a frame,
/// follow the finger and allocate nothing. Needs the made world.
/// </summary>
sealed class WeaponListsSpeed : Benchmark
{
    const int Visits = 3;
    const double LongestFrame = 8;

    static readonly (string Name, OutGameContentsType Content, ISubContentChangeData? Target)[] Screens =
    [
        ("all weapons", OutGameContentsType.Inventory, new InventoryContentData { contentType = InventoryContentType.WEAPON }),
        ("all characters", OutGameContentsType.Inventory, new InventoryContentData()),
        ("weapons for a shelf", OutGameContentsType.WarehouseDeposit, new WarehouseContentData { selectWarehouseId = "warehouse_0" }),
        ("weapons to take apart", OutGameContentsType.WeaponDissolve, null),
        ("weapons to sell", OutGameContentsType.WeaponSell, null),
    ];

    public override IEnumerable<Figure> Measure() =>
        [.. OpenAll(), .. Drag(InventoryContentType.WEAPON, "all weapons"), .. Drag(InventoryContentType.CHARACTER, "all characters")];

    static IEnumerable<Figure> OpenAll()
    {
        using var game = VeteranAtHome.Start();
        BattleStart.Change(game.Server, MenuSpeed.Fill);
        BattleStart.LogIn(game.Journey.Player);
        MenuSpeed.InviteMore();
        foreach (var (name, content, target) in Screens)
            yield return new($"{name}: from the tap to the screen, ms", Open(game, content, target), 150);

        var inventory = ServiceContainer.WorkManager.InventoryWork;
        inventory.Init(InventoryContentType.WEAPON);
        yield return new("all weapons sorted, ms", Milliseconds(inventory.SortList)[0], LongestFrame);
    }

    static double Open(ScriptedGame game, OutGameContentsType content, ISubContentChangeData? target)
    {
        var events = game.Engine.Kernel.Events;
        var screens = game.Engine.Kernel.Container.Manager<ContentViewModel>();
        var best = double.MaxValue;
        for (var visit = 0; visit < Visits; visit++)
        {
            events.Publish(new ContentChangeEvent { content = OutGameContentsType.Present });
            game.Journey.Player.Wait(3);
            var left = screens.Last;
            // Frames follow each other at once, so that curtain and fades take no time.
            var watch = Stopwatch.StartNew();
            events.Publish(new ContentChangeEvent { content = content, nextSubContentData = target });
            game.Journey.Player.Await(() => screens.Last is { OnStartContentView: true } shown && shown != left, $"see {content}");
            best = Math.Min(best, watch.Elapsed.TotalMilliseconds);
        }
        return best;
    }

    static IEnumerable<Figure> Drag(InventoryContentType type, string what)
    {
        using var engine = new Engine(new() { Offscreen = true });
        using var delivery = new LocalDelivery(ContentStore.Folder);
        var page = engine.SceneRoot.AddChild<InventoryContentView>();
        page.Run(page.Init(new SampleInventory(type, characterCount: 200, weaponCount: 1000)));
        var grid = new WeaponGrid(engine.SceneRoot.AllBelow<VeltoVerticalGridList>().First(), step: 70);
        grid.WarmUp(delivery);
        return grid.Measure(what, LongestFrame);
    }
}
