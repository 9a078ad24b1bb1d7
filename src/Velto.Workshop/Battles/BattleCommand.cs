using Velto.Server;

namespace Velto.Workshop;

/// <summary>Plays battles without a picture and tells how they went.</summary>
sealed class BattleCommand : Command
{
    public override string Name => "battle";
    public override string Help =>
        "battle QUEST [--members N] [--seed S] [--times T] [--log]: play a battle alone, or with N players and helpers in the places left; or all whose names begin so\n"
        + $"           battle --ways [{Ways.Names}]: measure how battles go, each figure beside its limit";

    public override int Run(string[] args)
    {
        int Number(string option, int usual) =>
            Array.IndexOf(args, option) is >= 0 and var at && at + 1 < args.Length ? int.Parse(args[at + 1]) : usual;
        if (args is ["--ways", .. var names])
            return Ways.Print([.. names.TakeWhile(static name => !name.StartsWith('-'))], Number("--seed", 3)) == 0 ? 0 : 1;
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
            var fights = new Skirmish(server, quest, members)
            {
                Seed = seed,
                IsAlone = !args.Contains("--members"),
                IsLogged = args.Contains("--log"),
            }.Fight(times);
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
}
