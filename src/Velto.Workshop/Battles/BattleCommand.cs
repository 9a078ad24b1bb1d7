using System.Diagnostics;
using R3;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Plays battles without a picture and tells how they went.</summary>
sealed class BattleCommand : Command
{
    // How much faster than real time a shared battle may run: its room is as far away as ever.
    const double SharedSpeed = 20;

    public override string Name => "battle";
    public override string Help =>
        "battle QUEST [--members N] [--seed S] [--times T] [--log]: play a battle alone, or with N players and helpers in the places left; or all whose names begin so";

    public override int Run(string[] args)
    {
        int Number(string option, int usual) =>
            Array.IndexOf(args, option) is >= 0 and var at && at + 1 < args.Length ? int.Parse(args[at + 1]) : usual;
        if (args.Length == 0 || args[0].StartsWith('-'))
        {
            Console.WriteLine(Help);
            return 2;
        }
        int members = Number("--members", 1),
            seed = Number("--seed", 1),
            times = Number("--times", 1);
        if (args.Contains("--log"))
            Log.Written += static (level, text) =>
            {
                if (level != LogLevel.Info || text.StartsWith("["))
                    Console.WriteLine($"{level}: {text}");
            };
        var isAlone = !args.Contains("--members");
        using var server = GameServer.Start(new() { Seed = seed });
        BattleStart.OpenAllDoors(server.Api.Data);
        var quests = server
            .Api.Data.All<QuestRow>()
            .Where(quest =>
                quest.type != "adv" && quest.wave is { Length: > 0 } && quest.quest_id.StartsWith(args[0], StringComparison.Ordinal)
            )
            .ToList();
        if (quests.Find(quest => quest.quest_id == args[0]) is { } exactly)
            quests = [exactly];
        if (quests.Count == 0)
        {
            Console.WriteLine($"There is no battle '{args[0]}'.");
            return 2;
        }

        Console.WriteLine($"{"quest", -24} {"level", 5} {"won", 9} {"seconds", 8} {"health", 7} {"speed", 7}");
        foreach (var quest in quests)
        {
            var fights = Fight(server, quest, members, seed, times, args.Contains("--log"), isAlone);
            Console.WriteLine(
                $"{quest.quest_id, -24} {Parties.LevelFor(quest), 5} {$"{fights.Count(fight => fight.Outcome == "won")} of {fights.Count}", 9} {fights.Average(fight => fight.Seconds), 8:0} {fights.Average(fight => fight.Health), 7:0%} {fights.Average(fight => fight.Speed), 6:0}x"
                    + string.Concat(
                        fights
                            .Select(fight => fight.Outcome)
                            .Where(outcome => outcome is not ("won" or "lost"))
                            .Distinct()
                            .Select(outcome => "  " + outcome)
                    )
            );
            foreach (var fight in fights)
                if (fight.Quarrel is { } quarrel)
                    Console.WriteLine(quarrel);
        }
        return 0;
    }

    /// <param name="Quarrel">How members came to fight different battles; null when they agreed to the end.</param>
    public readonly record struct Fought(string Outcome, double Seconds, float Health, double Speed, string? Quarrel);

    /// <summary>Every member plays on a thread of his own; they turn their frames together.</summary>
    /// <param name="pauses">For each member, how many times the usual pauses his views take.</param>
    public static List<Fought> Fight(
        GameServer server,
        QuestRow quest,
        int members,
        int seed,
        int times,
        bool isLogged,
        bool isAlone = false,
        float[]? pauses = null
    )
    {
        var fights = new List<Fought>();
        string? battleId = null;
        var isOver = new bool[members];
        var ledgers = new Ledger?[members];
        var areAllOver = false;
        // Some battles exist only in the tutorial.
        var lesson = Enum.TryParse<TutorialProgress>(
            server.Api.Data.All<TutorialBattleRow>().FirstOrDefault(row => row.quest_id == quest.quest_id)?.tutorial_id,
            out var step
        )
            ? step
            : TutorialProgress.NONE;
        var clock = Stopwatch.StartNew();
        var frames = 0L;
        using var together = new Barrier(
            members,
            _ =>
            {
                frames++;
                // Asked here, where nobody moves: otherwise a quick one would change the answer for a slow one.
                areAllOver = Array.TrueForAll(isOver, static over => over);
                if (
                    (!isAlone || quest.battle_type == "hunt")
                    && frames / 60.0 / SharedSpeed - clock.Elapsed.TotalSeconds is > 0.001 and var early
                )
                    Thread.Sleep((int)(early * 1000));
            }
        );

        void Play(int member)
        {
            GameRandom.Seed(seed + member);
            using var fighter = new Fighter(server) { Pauses = pauses?[member] ?? 1 };
            fighter.Change((player, call) => Parties.Prepare(player, call, quest));
            for (var time = 0; time < times; time++)
            {
                isOver[member] = false;
                together.SignalAndWait();
                if (member == 0)
                    battleId = null;
                ledgers[member] = null;
                together.SignalAndWait();
                var start = clock.Elapsed;
                var isIn = false;
                IDisposable? log = null;
                while (!areAllOver)
                {
                    if (!isIn && (member == 0 || battleId != null))
                    {
                        fighter.Begin(quest, isAlone && quest.battle_type != "hunt", member == 0 ? null : battleId, lesson);
                        isIn = true;
                    }
                    fighter.Turn();
                    if (members > 1 && isIn && fighter.Work.BattleData != null)
                        ledgers[member] ??= new(fighter.Work);
                    if (member == 0 && fighter.Work.BattleData != null)
                    {
                        battleId ??= fighter.Work.BattleId;
                        if (isLogged)
                            log ??= fighter.Work.OnEnqueueCommandDataObservable.Subscribe(record =>
                                Console.WriteLine($"{BattleDateTime.GetElapsedTime(), 7:0.00} {fighter.Health, 5:0%}  {record}")
                            );
                    }
                    isOver[member] = isIn ? fighter.IsOver : isOver[0];
                    together.SignalAndWait();
                }
                log?.Dispose();
                if (member == 0)
                    fights.Add(
                        new(
                            fighter.Outcome,
                            fighter.Frames / 60.0,
                            fighter.Health,
                            fighter.Frames / 60.0 / (clock.Elapsed - start).TotalSeconds,
                            members > 1 ? Ledger.Disagreement([.. ledgers.OfType<Ledger>()]) : null
                        )
                    );
            }
        }

        var faults = new List<Exception>();
        var threads = Enumerable.Range(1, members - 1).Select(member => new Thread(() => Guarded(member))).ToList();
        threads.ForEach(static thread => thread.Start());
        Guarded(0);
        threads.ForEach(static thread => thread.Join());
        return faults.Count == 0 ? fights : throw new AggregateException(faults);

        void Guarded(int member)
        {
            try
            {
                Play(member);
            }
            catch (Exception fault)
            {
                lock (faults)
                    faults.Add(fault);
                isOver[member] = true;
                together.RemoveParticipant();
            }
        }
    }
}
