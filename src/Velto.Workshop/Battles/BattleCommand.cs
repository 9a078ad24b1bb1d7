/*
 * Runs battles from the command line and prints one table row for each quest. The first argument
 * picks the mode: --ways and --keep hand over to Ways and BattleRecords and return, while anything
 * not starting with a dash is taken as a quest name. For quests, one server is started and shared
 * by all matching battles, and each quest is fought the asked number of times before its row is
 * printed.
 */
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Plays battles without a picture and tells how they went.</summary>
sealed class BattleCommand : Command
{
    public override string Name => "battle";
    public override string Help =>
        "battle QUEST [--members N] [--seed S] [--times T] [--log]: play a battle alone, or with N players and helpers in the places left; or all whose names begin so\n"
        + $"           battle --ways [{Ways.Names}]: measure how battles go, each figure beside its limit\n"
        + "           battle --keep: write anew what battles come to, after a change that is meant";

    public override int Run(string[] args)
    {
        // Reads the number after an option: "--seed 7" gives 7. If the option is missing or is the
        // last argument, the usual value is returned; text that is no number makes int.Parse
        // throw.
        int Number(string option, int usual) =>
            Array.IndexOf(args, option) is >= 0 and var at && at + 1 < args.Length ? int.Parse(args[at + 1]) : usual;
        // Names end at the first argument with a dash, so "--ways a b --seed 4" measures a and b
        // with seed 4. The usual seed is 3 here but 1 for quests.
        if (args is ["--ways", .. var names])
            return Ways.Print([.. names.TakeWhile(static name => !name.StartsWith('-'))], Number("--seed", 3));
        // Matches only when --keep stands alone; with anything after it, the help is printed and
        // nothing is written.
        if (args is ["--keep"])
        {
            BattleRecords.Write();
            return 0;
        }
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
                if (level != LogLevel.Info) // the battle's own commands say what happens
                    Console.WriteLine($"{level}: {text}");
            };
        using var server = GameServer.Start(new() { Seed = seed });
        BattleStart.OpenAllDoors(server.Api.Data);
        var quests = BattleTable.Quests(server.Api.Data, args[0]);
        if (quests.Count == 0)
        {
            Console.WriteLine($"There is no battle '{args[0]}'.");
            return 2;
        }

        Console.WriteLine($"{BattleTable.Head} {"speed", 7}");
        foreach (var quest in quests)
        {
            // Being alone depends on whether --members was given, not on its number: "--members 1"
            // has the same count as the default but is not alone.
            var fights = new Skirmish(server, quest, members)
            {
                Seed = seed,
                IsAlone = !args.Contains("--members"),
                IsLogged = args.Contains("--log"),
            }.Fight(times);
            // Outcomes other than won or lost are added at the end of the row, each once however
            // many fights ended so.
            Console.WriteLine(
                $"{BattleTable.Line(quest, fights)} {fights.Average(static fight => fight.Speed), 6:0}x"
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
