using System.Globalization;
using System.Security.Cryptography;

namespace Velto.Workshop;

/// <summary>What battles come to, kept as files. Whoever changes a rule or a row writes them anew and reads in their difference what he has changed.</summary>
static class BattleRecords
{
    const int Seed = 3;

    static readonly string Folder = Path.Combine(
        Content.ContentStore.WorkTree ?? throw new DirectoryNotFoundException("The records lie among the game's sources."),
        "src/Velto.Workshop/Battles/Records"
    );

    /// <summary>Every battle once, played alone on auto.</summary>
    public static string Battles()
    {
        using var server = Ways.Open(Seed);
        // A hunt has a room, where each member's own clock counts.
        var quests = BattleTable.Quests(server.Api.Data, "quest").Where(static quest => quest.battle_type != "hunt");
        return Lines([
            BattleTable.Head,
            .. quests.Select(quest => BattleTable.Line(quest, new Skirmish(server, quest, 1) { Seed = Seed, IsAlone = true }.Fight())),
        ]);
    }

    /// <summary>All states that some courses of random turns lead through, in short.</summary>
    public static string Turns() => Lines(Enumerable.Range(1, 3).Select(course => $"course {course}: {Digest(course)}"));

    static string Digest(int course)
    {
        using var engine = new Engine();
        new SceneObject("Time").Add<BattleDateTime>();
        using var digest = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        var turns = new RandomTurns(course);
        var arena = RandomTurns.Member();
        for (var step = 0; step < RandomTurns.Length; step++)
        {
            turns.Play([arena]);
            digest.AppendData(RandomTurns.State(arena));
        }
        return Convert.ToHexString(digest.GetHashAndReset())[..16];
    }

    static string Lines(IEnumerable<string> lines) => string.Concat(lines.Select(static line => line.TrimEnd() + "\n"));

    static readonly (string File, Func<string> Make)[] All = [("battles.txt", Battles), ("turns.txt", Turns)];

    public static void Write()
    {
        Directory.CreateDirectory(Folder);
        foreach (var (file, make) in All)
            File.WriteAllText(Path.Combine(Folder, file), make());
    }

    /// <summary>Each line that is no longer what was kept.</summary>
    public static IEnumerable<string> Differences()
    {
        foreach (var (file, make) in All)
        {
            var kept = File.ReadAllLines(Path.Combine(Folder, file));
            var now = make().Split('\n', StringSplitOptions.RemoveEmptyEntries);
            foreach (var line in kept.Except(now))
                yield return $"{file}: - {line}";
            foreach (var line in now.Except(kept))
                yield return $"{file}: + {line}";
        }
    }
}
