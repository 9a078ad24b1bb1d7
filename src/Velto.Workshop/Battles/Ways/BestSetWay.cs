using Velto.Server;

namespace Velto.Workshop;

/// <summary>"Best set" must not make a party worse: after each ten-draw it fights its next battles as it was, and as the button leaves it.</summary>
sealed class BestSetWay : IWay
{
    const int Careers = 2,
        Times = 6,
        Battles = 3;
    const double MostOnAverage = 1.03,
        MostOnce = 1.15;

    public string Name => "best";

    readonly record struct Moment(string Who, string Before, int OldPower, int NewPower, double OldSeconds, double NewSeconds)
    {
        public double Change => NewSeconds / OldSeconds;
    }

    public IEnumerable<Measured> Measure(int seed)
    {
        var lives =
            from career in Enumerable.Range(seed, Careers)
            from polishes in new[] { false, true }
            select (Seed: career, Polishes: polishes);
        var moments = Ways.Each(lives, static life => Live(life.Seed, life.Polishes)).SelectMany(static moments => moments).ToList();
        foreach (var (who, before, oldPower, newPower, oldSeconds, newSeconds) in moments)
            yield return new($"{who}, {before}", $"{oldPower} to {newPower}, {oldSeconds:0} to {newSeconds:0} s");
        yield return new(
            "total power falls",
            $"{moments.Count(static moment => moment.NewPower < moment.OldPower)} times",
            "never",
            moments.TrueForAll(static moment => moment.NewPower >= moment.OldPower)
        );
        var average = moments.Average(static moment => moment.Change);
        var worst = moments.Max(static moment => moment.Change);
        yield return new(
            "time of the next battles",
            $"{average:0%} of before, {worst:0%} at worst",
            $"at most {MostOnAverage:0%}, {MostOnce:0%} at worst",
            average <= MostOnAverage && worst <= MostOnce
        );
    }

    static List<Moment> Live(int seed, bool polishes)
    {
        var moments = new List<Moment>();
        new Career(seed)
        {
            Grows = true,
            Polishes = polishes,
            OnDrawn = (fighter, quest) =>
            {
                var (oldPower, oldSeconds) = Try(fighter, quest, takesBestSet: false);
                var (newPower, newSeconds) = Try(fighter, quest, takesBestSet: true);
                moments.Add(new(polishes ? $"{seed}, polishes" : $"{seed}", quest.quest_id, oldPower, newPower, oldSeconds, newSeconds));
            },
        }.Live();
        return moments;
    }

    /// <summary>Leaves the player as he was.</summary>
    /// <returns>The party's power, and how long it takes until each of the next battles is won.</returns>
    static (int Power, double Seconds) Try(Fighter fighter, QuestRow next, bool takesBestSet)
    {
        var before = Copy(fighter);
        if (takesBestSet)
            fighter.TakeBestSet();
        var ready = Copy(fighter);
        var power = ServiceContainer.WorkManager.UserDeckDataManager.GetCurrentDeckData()!.TotalPower;
        var battles = fighter
            .Server.Api.Data.All<QuestRow>()
            .Where(static quest => quest is { category: "main", wave.Length: > 0 })
            .SkipWhile(quest => quest != next)
            .Take(Battles);
        var seconds = battles.Sum(quest => SecondsToWin(fighter, ready, quest));
        Restore(fighter, before);
        return (power, seconds);
    }

    static double SecondsToWin(Fighter fighter, List<(string, byte[])> ready, QuestRow quest)
    {
        var (frames, wins) = (0, 0);
        for (var time = 0; time < Times; time++)
        {
            Restore(fighter, ready);
            fighter.Begin(quest, alone: true);
            fighter.FightToItsEnd();
            frames += fighter.Frames;
            wins += fighter.IsWon ? 1 : 0;
        }
        return frames / 60.0 / Math.Max(1, wins);
    }

    static List<(string Part, byte[] Data)> Copy(Fighter fighter)
    {
        List<(string, byte[])> copy = [];
        fighter.Change((player, _) => copy = [.. player.Pack()]);
        return copy;
    }

    static void Restore(Fighter fighter, List<(string Part, byte[] Data)> copy) =>
        fighter.Change((player, _) => copy.ForEach(each => player.Unpack(each.Part, each.Data)));
}
