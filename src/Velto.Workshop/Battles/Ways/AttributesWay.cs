using Velto.Server;

namespace Velto.Workshop;

/// <summary>Whoever brings the attribute that beats a boss must be done with it sooner.</summary>
/// <remarks>Only the boss itself is fought, and only the fighting counts: what stands before it has other attributes, and the way there takes everybody as long.</remarks>
sealed class AttributesWay : IWay
{
    const double ShareOfTime = 2 / 3.0;
    const int Times = 8;

    static readonly string[] Quests = ["quest-main-1-9", "quest-main-2-9", "quest-main-3-6", "quest-main-3-9"];
    static readonly string[] Attributes = ["fire", "water", "wind", "earth", "light", "dark"];

    public string Name => "attributes";

    public IEnumerable<Measured> Measure(int seed)
    {
        var seconds = Ways.Each(
            Quests.SelectMany(static quest => Attributes.Select(attribute => (quest, attribute))),
            way => Seconds(seed, way.quest, way.attribute)
        );
        var shares = new List<double>();
        foreach (var (quest, times) in Quests.Zip(seconds.Chunk(Attributes.Length)))
        {
            var best = times.Min();
            var usual = (times.Sum() - best) / (times.Length - 1);
            shares.Add(best / usual);
            yield return new($"boss of {quest}, {Attributes[times.IndexOf(best)]}", $"{best:0} s, others {usual:0} s");
        }
        yield return new(
            "the winning attribute needs",
            $"{shares.Average():0.0%} of the others' time",
            $"at most {ShareOfTime:0.0%}",
            shares.Average() <= ShareOfTime
        );
    }

    /// <summary>The same people with weapons as strong, but all they are and do has this attribute.</summary>
    static double Seconds(int seed, string questId, string attribute)
    {
        using var server = Ways.Open(seed);
        var data = server.Api.Data;
        foreach (var character in data.All<CharacterRow>())
            character.attribute = attribute;
        foreach (var skill in data.All<SkillChargeMasterResponseData>())
            skill.attribute = "self";
        foreach (var weapon in data.All<WeaponRow>().Where(static weapon => weapon.position == "attack"))
            Attune(weapon, attribute);
        var quest = data.Get<QuestRow>(questId);
        var level = Parties.LevelFor(quest);
        quest.wave = [quest.wave[^1]];
        data.Pack();
        return Enumerable.Range(0, Times).Average(_ => Seconds(server, quest, level));
    }

    static void Attune(WeaponRow weapon, string attribute)
    {
        var style = weapon.category is "bow" or "sling" or "wand" ? "magic" : "physical";
        weapon.default_skill = $"skill-chain-{attribute}-{style}-{weapon.rarity.ToLowerInvariant()}";
        weapon.active_skill_ids = [weapon.default_skill, .. weapon.active_skill_ids.Skip(1)];
    }

    static double Seconds(GameServer server, QuestRow quest, int level)
    {
        using var fighter = new Fighter(server);
        fighter.Change((player, call) => Parties.Prepare(player, call, quest, level));
        fighter.Begin(quest, alone: true);
        var frames = 0;
        while (!fighter.IsOver)
        {
            fighter.Turn();
            frames += fighter.Work.BattleProgressState == BattleProgressState.BATTLE ? 1 : 0;
        }
        return frames / 60.0;
    }
}
