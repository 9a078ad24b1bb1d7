using Velto.Server;

namespace Velto.Workshop;

/// <summary>The battle's log begins a line about an effect with the player's name. Its words must not name him again.</summary>
sealed class LogNamesOnce : ICheck
{
    const string Texts = "text/battle-log.en.txt";

    public IEnumerable<Finding> Run(GameData data)
    {
        var keys = Enum.GetValues<SkillEffectType>().Select(BattleViewModelHelper.KeyOfEffect).ToHashSet();
        return File.ReadLines(Path.Combine(data.Folder, Texts))
            .Index()
            .Where(line =>
                line.Item.Split(" = ") is [var key, var words] && keys.Contains(key) && words.StartsWith("[{0}]", StringComparison.Ordinal)
            )
            .Select(line => new Finding(data.LineOf(Texts, line.Index + 1), "the name stands before it already"));
    }
}
