using Velto.Server;

namespace Velto.Workshop;

/// <summary>Whoever plays himself must be better off for it, and whoever does nothing must lose.</summary>
sealed class HandsWay : IWay
{
    const float MoreHealth = 0.1f;
    const double LessTime = 0.8;
    const int Seeds = 8,
        ToleratedExceptions = 1;

    static readonly string[] Quests =
    [
        "quest-main-1-5",
        "quest-main-1-9",
        "quest-main-2-5",
        "quest-main-2-9",
        "quest-main-3-3",
        "quest-main-3-6",
        "quest-main-3-8",
        "quest-main-3-9",
        "quest-violet-ex",
        "quest-cupboard-2",
        "quest-overtime-2",
        "quest-overtime-4",
    ];

    readonly record struct Fought(int Won, double Seconds, float Health)
    {
        public override string ToString() => Won < Seeds ? $"{Won} of {Seeds} won" : $"{Seconds:0} s, {Health:0%}";
    }

    public string Name => "hands";

    public IEnumerable<Measured> Measure(int seed)
    {
        var worse = 0;
        var survivors = 0;
        foreach (
            var (quest, auto, own, idle) in Ways.Each(
                Quests,
                quest => (quest, Fight(seed, quest, null), Fight(seed, quest, OwnHands.Act), Fight(seed, quest, DoNothing))
            )
        )
        {
            var isBetter = own.Won > auto.Won || own.Health >= auto.Health + MoreHealth || own.Seconds <= LessTime * auto.Seconds;
            worse += isBetter ? 0 : 1;
            survivors += idle.Won;
            yield return new($"{quest}{(isBetter ? "" : " (no better)")}", $"auto {auto}; own hands {own}");
        }
        yield return new(
            "own hands are no better",
            $"in {worse} of {Quests.Length}",
            $"{MoreHealth:0%} more health or {1 - LessTime:0%} sooner, but for {ToleratedExceptions}",
            worse <= ToleratedExceptions
        );
        yield return new("who does nothing wins", $"{survivors} times", "never", survivors == 0);
    }

    static Fought Fight(int seed, string questId, Action<BaseBattleController>? hands)
    {
        using var server = Ways.Open(seed);
        var quest = server.Api.Data.Get<QuestRow>(questId);
        using var fighter = new Fighter(server) { Hands = hands };
        fighter.Change((player, call) => Parties.Prepare(player, call, quest));
        var fights = new List<(bool IsWon, double Seconds, float Health)>();
        for (var time = 0; time < Seeds; time++)
        {
            fighter.Begin(quest, alone: true);
            fighter.FightToItsEnd();
            fights.Add((fighter.IsWon, fighter.Frames / 60.0, fighter.Health));
        }
        return new(
            fights.Count(static fight => fight.IsWon),
            fights.Average(static fight => fight.Seconds),
            fights.Average(static fight => fight.Health)
        );
    }

    // Else the game would take over for him in the second wave.
    static void DoNothing(BaseBattleController controller) => controller.IsForceAutoMode = false;
}
