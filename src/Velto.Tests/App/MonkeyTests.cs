using System.Numerics;
using Velto.Server;

namespace Velto.Tests;

/// <summary>A player who taps whatever takes taps, drags and presses back, without waiting for anything. With MONKEYS=50 fifty of them play.</summary>
public class MonkeyTests
{
    const int Steps = 400,
        TriesToGetHome = 40;
    static readonly string[] WaysOut = ["CLOSE", "CANCEL", "OK", "LATER_BACK", "Home"];

    public static TheoryData<int> Seeds =>
        [.. Enumerable.Range(1, int.TryParse(Environment.GetEnvironmentVariable("MONKEYS"), out var count) ? count : 3)];

    [Theory, MemberData(nameof(Seeds))]
    public void NothingBreaksAndThereIsAlwaysAWayHome(int seed)
    {
        using var game = new ScriptedGame(
            new(),
            new()
            {
                Start = seed % 3 == 0 ? PlayerStart.New : PlayerStart.Veteran,
                Seed = seed,
                Clock = new FromNoon("2027-03-10"),
            }
        );
        Assert.Null(game.Play(GameDataFolder.Of("../journeys/home.txt")));
        var (player, chance, trail) = (game.Journey.Player, new Random(seed), new List<string>());

        while (trail.Count < Steps && game.Errors is [])
        {
            trail.Add(Fidget(game.Engine, player, chance, trail));
            player.Wait(chance.Next(4) == 0 ? 0 : chance.NextSingle() * 0.8f);
        }
        var fault = game.Errors is [] && !FindsHome(player) ? "There is no way home." : game.Errors.FirstOrDefault();
        if (fault is not null)
            Assert.Fail(
                $"{fault}\nOn the screen: {string.Join(" | ", player.Sight.Texts)}\nThe last of {trail.Count} steps:\n{string.Join('\n', trail.TakeLast(12))}"
            );
    }

    /// <returns>What he did.</returns>
    static string Fidget(Engine engine, ScriptedPlayer player, Random chance, List<string> trail)
    {
        // Curiosity takes him deeper than chance alone would: of all that he can tap he prefers what he knows least.
        var target = Tappable(engine).MinBy(each => trail.Count(NameOf(each).Equals) + chance.NextSingle() * 2);
        if (target is null || chance.Next(10) == 0)
        {
            player.Back();
            return "back";
        }
        var (name, at) = (NameOf(target), Sight.MiddleOf(target));
        switch (chance.Next(12))
        {
            case 0:
                player.DragFrom(at, new(chance.Next(-500, 500), chance.Next(-500, 500)));
                return $"drag {name}";
            case 1:
                player.PressAt(at, Clock.Rate);
                return $"hold {name}";
            case 2:
                player.PressAt(at, 1);
                player.PressAt(at, 1);
                return $"twice {name}";
            default:
                player.PressAt(at);
                return name;
        }
    }

    static IEnumerable<SceneObject> Tappable(Engine engine) =>
        engine
            .Root.AllBelow<Component>()
            .Where(static each => each is IClick and not Control { Interactable: false } && each.IsRunning)
            .Select(static each => each.Object)
            .Where(IsFree);

    static bool IsFree(SceneObject target) =>
        Sight.MiddleOf(target) is var at
        && Vector2.Abs(at) is var far
        && far.X < Screen.Size.X / 2
        && far.Y < Screen.Size.Y / 2
        && Pointer.HitsAt(at) is [var hit, ..]
        && Sight.IsBelow(hit, target);

    static string NameOf(SceneObject target) =>
        $"{target.Parent?.Parent?.Name}/{target.Parent?.Name}/{target.Name} {target.AllBelow<Label>().FirstOrDefault()?.Text}";

    /// <summary>As a sensible player would; home counts when its news can be opened and closed.</summary>
    static bool FindsHome(ScriptedPlayer player)
    {
        player.Patience = 120;
        for (var i = 0; i < TriesToGetHome; i++)
        {
            player.Wait(4); // a screen has loaded and come in
            var sight = player.Sight;
            if (sight.Find("_infoBtn") is { } news && IsFree(news))
            {
                player.Tap("_infoBtn");
                player.Tap(new("CLOSE", nameof(NewsPopupView)));
                player.SeeNo(nameof(NewsPopupView));
                return true;
            }
            if (sight.Find(nameof(TutorialMessage)) is { } guide)
                player.PressAt(Sight.MiddleOf(guide)); // it wants to be heard out
            else if (sight.Find("_startTapArea") is { } start && IsFree(start))
                player.PressAt(Sight.MiddleOf(start));
            else if (
                // Now and then the other way round: a question that is declined may come again at once.
                (i % 4 == 3 ? WaysOut.Reverse() : WaysOut)
                    .Where(way => sight.Texts.Contains(Layouts.Translate(way)))
                    .Select(way => sight.Find(way))
                    .FirstOrDefault(way => way?.GetAbove<Control>() is { Interactable: true } && sight.CoverOf(way) is null) is
                { } open
            )
                player.PressAt(Sight.MiddleOf(open));
            else
                player.Back();
        }
        return false;
    }
}
