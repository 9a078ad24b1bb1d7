using System.Numerics;
using Velto.Content;
using Velto.Server;

namespace Velto.Tests;

/// <summary>A player who taps whatever takes taps, drags and presses back, without waiting for anything. With MONKEYS=50 fifty of them play.</summary>
public class MonkeyTests
{
    const int Steps = 400,
        TriesToGetHome = 40;

    /// <summary>How their services fail: nothing that only a broken server would answer, and a refusal for each way out that the player may be shown.</summary>
    static readonly string[] Fates =
    [
        "die",
        "lose",
        "crash",
        "garble",
        "refuse stamina.already_max",
        "refuse condition.time.after_end",
        "refuse tovik.token.expired",
    ];
    static readonly string[] Battles =
    [
        "quest-main-1-2",
        "quest-main-1-9 auto",
        "quest-main-3-9 helpers",
        "quest-store-4",
        "quest-bells-3",
    ];
    static readonly string[] WaysOut =
    [
        "TITLE_TAP_TO_START",
        "BATTLE_RESULT_TAP",
        "BATTLE_RESULT_LEAVE",
        "Home",
        "CLOSE",
        "CANCEL",
        "OK",
        "LATER_BACK",
    ];

    public static TheoryData<int> Seeds =>
        [.. Enumerable.Range(1, int.TryParse(Environment.GetEnvironmentVariable("MONKEYS"), out var count) ? count : 3)];

    [Theory, MemberData(nameof(Seeds))]
    public void NothingBreaksAndThereIsAlwaysAWayHome(int seed)
    {
        var clock = new ClockFrom("2027-03-10");
        using var game = new ScriptedGame(
            new() { Content = ContentStore.FolderIfMade },
            new()
            {
                Start = seed % 3 == 0 ? PlayerStart.New : PlayerStart.Veteran,
                Seed = seed,
                Clock = clock,
            }
        );
        Assert.Null(game.Play(GameDataFolder.Of("../journeys/home.txt")));
        var player = game.Journey.Player;
        var chance = new Random(seed);
        var trail = new List<string>();
        if (seed % 4 == 1)
            game.Journey.Do($"battle {Battles[chance.Next(Battles.Length)]}");
        var isUnlucky = seed % 4 == 2;
        var isBusy = seed % 4 == 3;

        while (trail.Count < Steps && game.Errors is [])
        {
            if (isUnlucky && chance.Next(12) == 0)
                game.Journey.Do($"services {(chance.Next(3) == 0 ? Fates[chance.Next(Fates.Length)] : "recover")}");
            if (isBusy && chance.Next(20) == 0)
                trail.Add(TurnAway(clock, chance));
            trail.Add(Fidget(game.Engine, player, chance, trail));
            player.Wait(chance.Next(4) == 0 ? 0 : chance.NextSingle() * 0.8f);
        }
        game.Journey.Do("services recover");
        var fault = game.Errors is [] && !FindsHome(player) ? "There is no way home." : game.Errors.FirstOrDefault();
        if (fault is not null)
            Assert.Fail(
                $"{fault}\nOn the screen: {string.Join(" | ", player.Sight.Texts)}\nThe last of {trail.Count} steps:\n{string.Join('\n', trail.TakeLast(12))}"
            );
    }

    /// <summary>To another window, for a moment or for hours. Sometimes a new day begins meanwhile.</summary>
    static string TurnAway(ClockFrom clock, Random chance)
    {
        var hours = Math.Max(0, chance.Next(-8, 8));
        Screen.ChangePause(true);
        clock.Skip(TimeSpan.FromHours(hours));
        Screen.ChangePause(false);
        Screen.ChangeFocus(true);
        return $"away for {hours} hours";
    }

    /// <returns>What he did.</returns>
    internal static string Fidget(Engine engine, ScriptedPlayer player, Random chance, List<string> trail)
    {
        // Curiosity takes him deeper than chance alone would: of all that he can tap he prefers what he knows least.
        var target = Tappable(engine).MinBy(each => trail.Count(NameOf(each).Equals) + chance.NextSingle() * 2);
        switch (chance.Next(20))
        {
            case 0:
            case 1:
                player.Back();
                return "back";
            case 2:
            case > 2 when target is null:
                var anywhere = new Vector2(chance.Next(-500, 500), chance.Next(-900, 900));
                player.PressAt(anywhere);
                return $"{anywhere}";
        }
        var name = NameOf(target!);
        var at = Sight.MiddleOf(target!);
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
        var tried = new List<string>();
        while (tried.Count < TriesToGetHome)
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
            // What has led nowhere gives way to what he has not tried.
            var way = WaysOut.Where(IsOpen).MinBy(each => tried.Count(each.Equals));
            tried.Add(way ?? "");
            if (sight.Find(nameof(TutorialMessage)) is { } guide)
                player.PressAt(Sight.MiddleOf(guide)); // it wants to be heard out
            else if (way is not null)
                player.PressAt(Sight.MiddleOf(sight.Find(way)!));
            else if (tried.Count % 2 == 0)
                player.PressAt(default); // a film of a draw goes on with a tap
            else
                player.Back();

            bool IsOpen(string caption) =>
                sight.Texts.Contains(Layouts.Translate(caption))
                && sight.Find(caption) is { } found
                && found.GetAbove<Control>() is not { Interactable: false }
                && sight.CoverOf(found) is null;
        }
        return false;
    }
}
