namespace Velto.Workshop;

/// <summary>Whoever grows must have an easier time of the story than who never does.</summary>
sealed class StoryWay : IWay
{
    const double ShareOfTime = 0.85,
        ShortestBoss = 60,
        LongestBoss = 150;

    public string Name => "story";

    public IEnumerable<Measured> Measure(int seed)
    {
        var careers = Ways.Each(
            [
                new Career(seed),
                new Career(seed) { Grows = true },
                new Career(seed) { Grows = true, HasHelpers = true },
                new Career(seed) { Grows = true, PlaysHimself = true },
            ],
            static career => career.Live()
        );
        var (plain, grown) = (careers[0], careers[1]);
        yield return new("alone on auto, never grows", Sum(plain));
        yield return new(
            "alone on auto, grows",
            Sum(grown),
            $"at most {ShareOfTime:0%} of the time, no more defeats",
            Minutes(grown) <= ShareOfTime * Minutes(plain) && Defeats(grown) <= Defeats(plain)
        );
        yield return new("with helpers on auto, grows", Sum(careers[2]));
        yield return new("alone by his own hands, grows", Sum(careers[3]));
        foreach (var (quest, seconds, health, defeats, _) in grown.Where(static fight => fight.HasBoss))
            yield return new(
                $"boss of {quest.quest_id}, grows",
                $"{seconds / (1 + defeats):0} s, {health:0%}, {defeats} lost",
                $"{ShortestBoss} to {LongestBoss} s",
                seconds / (1 + defeats) is >= ShortestBoss and <= LongestBoss
            );
    }

    static double Minutes(List<Career.Fight> fights) => fights.Sum(static fight => fight.Seconds) / 60;

    static int Defeats(List<Career.Fight> fights) => fights.Sum(static fight => fight.Defeats);

    static string Sum(List<Career.Fight> fights) =>
        $"{Minutes(fights):0.0} min, {Defeats(fights)} lost, {fights.Average(static fight => fight.Health):0%} left";
}
