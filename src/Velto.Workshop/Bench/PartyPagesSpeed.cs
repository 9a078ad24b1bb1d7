using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>With 200 characters and 1,000 weapons, the pages that change a party and the screen that breaks a limit are there soon after the tap. Needs the made world.</summary>
sealed class PartyPagesSpeed : Benchmark
{
    const int Visits = 3;
    const double Soon = 150;

    static readonly (string Name, DeckType Page)[] Pages =
    [
        ("characters", DeckType.CharactorEdit),
        ("weapons", DeckType.WeaponEdit),
        ("skills", DeckType.ChargeSkillEdit),
    ];

    public override IEnumerable<Figure> Measure()
    {
        using var game = VeteranAtHome.Start();
        MenuSpeed.InviteMore();
        GrowthSpeed.FillRacks();
        TutorialView.Instance!.ExecuteFinishProgress(TutorialProgress.CHARACTER_LIMITBREAK);
        var engine = game.Engine;
        var player = game.Journey.Player;
        foreach (var (name, page) in Pages)
            yield return new($"party: from the tap to its {name}, ms", Best(() => Open(engine, player, page)), Soon);
        yield return new("party: bytes in a second at rest", StartSpeed.BytesAtRest(engine), 0);
        yield return new("from the tap to a character's limit break, ms", Best(() => BreakLimits(game)), Soon);
        yield return new("the same: bytes in a second at rest", StartSpeed.BytesAtRest(engine), 0);
    }

    static double Best(Func<double> visit) => Enumerable.Range(0, Visits).Min(_ => visit());

    // Frames follow each other at once, so that slides and fades take no time of their own.
    static double Open(Engine engine, ScriptedPlayer player, DeckType page)
    {
        VeteranAtHome.Go(engine, OutGameContentsType.Home);
        player.Wait(3);
        VeteranAtHome.Go(engine, OutGameContentsType.Deck);
        player.See(nameof(DeckTopView));
        player.Wait(3);
        var deck = engine.Kernel.Container.Manager<DeckViewModel>().First!;
        var watch = Stopwatch.StartNew();
        engine.Root.AllBelow<DeckContentView>().Single().OnSlideContent(page, true, null);
        player.Await(() => deck.DeckType == page && engine.Root.AllBelow<TableCell>().Any(), "see its list");
        var ready = watch.Elapsed.TotalMilliseconds;
        player.Wait(3);
        return ready;
    }

    static double BreakLimits(ScriptedGame game)
    {
        var player = game.Journey.Player;
        VeteranAtHome.Go(game.Engine, OutGameContentsType.Home);
        player.Wait(3);
        var watch = Stopwatch.StartNew();
        VeteranAtHome.Visit(game, OutGameContentsType.CharacterLimitBreak);
        var ready = watch.Elapsed.TotalMilliseconds;
        player.Wait(3);
        return ready;
    }
}
