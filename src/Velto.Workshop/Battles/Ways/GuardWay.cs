using Velto.Server;

namespace Velto.Workshop;

/// <summary>Whoever guards when a boss lines up on him must end with more health than who is as good and never does.</summary>
sealed class GuardWay : IWay
{
    const float Saved = 0.1f;
    const int Times = 32;

    static readonly string[] Quests = ["quest-main-1-9", "quest-main-2-9", "quest-main-3-6", "quest-main-3-9"];

    public string Name => "guard";

    public IEnumerable<Measured> Measure(int seed)
    {
        Action<BaseBattleController>[] hands = [OwnHands.Act, OwnHands.ActUnguarded];
        var health = Ways.Each(Quests.SelectMany(quest => hands.Select(hand => (quest, hand))), way => Fight(seed, way.quest, way.hand));
        var saved = new List<float>();
        foreach (var (quest, pair) in Quests.Zip(health.Chunk(hands.Length)))
        {
            saved.Add(pair[0] - pair[1]);
            yield return new("boss of " + quest, $"{pair[0]:0%} left, unguarded {pair[1]:0%}");
        }
        yield return new(
            "a guard saves",
            $"{100 * saved.Average():0.0} points of health",
            $"at least {100 * Saved:0}",
            saved.Average() >= Saved
        );
    }

    /// <summary>The health left, on average. Each time it is somebody else: people learn from every fight.</summary>
    static float Fight(int seed, string questId, Action<BaseBattleController> hands)
    {
        using var server = Ways.Open(seed);
        var quest = server.Api.Data.Get<QuestRow>(questId);
        return Enumerable.Range(0, Times).Average(_ => Fight(server, quest, hands));
    }

    static float Fight(GameServer server, QuestRow quest, Action<BaseBattleController> hands)
    {
        using var fighter = new Fighter(server) { Hands = hands };
        fighter.Change((player, call) => Parties.Prepare(player, call, quest));
        fighter.Begin(quest, alone: true);
        fighter.FightToItsEnd();
        return fighter.Health;
    }
}
