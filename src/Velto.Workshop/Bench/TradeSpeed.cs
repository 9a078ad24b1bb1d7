using System.Diagnostics;
using Velto.OutGame.Exchange;
using Velto.OutGame.Shop;

namespace Velto.Workshop;

/// <summary>Shop, items and exchange are there soon after the tap, and their lists scroll without allocating. Needs the made world.</summary>
sealed class TradeSpeed : Benchmark
{
    const int Visits = 3,
        Rounds = 10;

    public override IEnumerable<Figure> Measure()
    {
        using var game = VeteranAtHome.Start();
        var engine = game.Engine;
        var player = game.Journey.Player;
        var events = engine.Kernel.Events;
        ForgetQuestionsAndGuides();
        double shop = double.MaxValue,
            items = double.MaxValue,
            offers = double.MaxValue;
        Time<ExchangeListCell>(() => Open(OutGameContentsType.Exchange));
        player.Tap("OK");
        for (var visit = 0; visit < Visits; visit++)
        {
            items = Math.Min(items, Time<ItemListItemCellView>(() => Open(OutGameContentsType.Item)));
            shop = Math.Min(shop, Time<ShopCell>(() => events.Publish(new ShopOpenEvent())));
            player.Tap("CLOSE");
            offers = Math.Min(offers, Time<ExchangeListCell>(() => Open(OutGameContentsType.Exchange)));
        }
        yield return new("shop: from the tap to its products, ms", shop, 150);
        yield return new("items: from the tap to the first page, ms", items, 150);
        yield return new("exchange: from the tap to its offers, ms", offers, 150);
        yield return new("exchange: bytes in a second at rest", StartSpeed.BytesAtRest(engine), 0);

        var list = engine.Root.AllBelow<ExchangeListView>().First().Object.AllBelow<TableView>().First();
        var slowest = double.MaxValue;
        for (var round = 0; round < Rounds; round++)
        {
            player.Wait(1);
            slowest = Math.Min(slowest, QuestSpeed.Scroll(engine, list));
        }
        yield return new("exchange scrolled: slowest frame, ms", slowest, 8);

        void Open(OutGameContentsType content) => events.Publish(new ContentChangeEvent { content = content });

        static void ForgetQuestionsAndGuides()
        {
            var user = ServiceContainer.VeltoUserDataManager.UserData;
            user.userGetBase.birthday = "199004";
            user.userGetTutorial.list =
            [
                .. user.userGetTutorial.list,
                new() { tutorial_id = $"{TutorialProgress.EXCHANGE}", clear = true },
            ];
        }

        // Frames follow each other at once, so that slides and fades take no time.
        double Time<T>(Action open)
            where T : Component
        {
            player.Wait(1);
            var watch = Stopwatch.StartNew();
            open();
            player.Await(() => engine.Root.AllBelow<T>().Any(), $"see a {typeof(T).Name}");
            var taken = watch.Elapsed.TotalMilliseconds;
            player.Wait(2);
            return taken;
        }
    }
}
