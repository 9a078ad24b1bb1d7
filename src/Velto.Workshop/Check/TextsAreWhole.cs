using System.Globalization;
using System.Text.RegularExpressions;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Every text can be read and filled in, stands once, and none is missing from the families that the client builds from its enumerations.</summary>
sealed class TextsAreWhole : ICheck
{
    static readonly object[] Values = [.. Enumerable.Repeat((object)1, 10)];

    // Prefix, enumeration, and members that nobody asks for.
    // csharpier-ignore
    static readonly (string Prefix, Type Words, string[] Unasked)[] Families =
    [
        ("", typeof(Velto.Attribute), ["NONE", "OTHER", "NOTHING", "ALL", "SELF", "UNSET"]), ("RACE_", typeof(Race), ["NONE"]), ("", typeof(SkillCategory), []),
        ("WEAPON_CATEGORY_", typeof(WeaponCategory), ["NONE"]), ("WEAPON_CATEGORY_", typeof(WeaponPosition), ["NONE"]), ("WEAPON_", typeof(WeaponPosition), ["NONE"]),
        ("QUEST_CATEGORY_", typeof(QuestCategory), ["NONE"]), ("ITEM_TYPE_", typeof(ItemType), ["NONE"]),
    ];

    public IEnumerable<Finding> Run(GameData data)
    {
        var texts = new Dictionary<string, (string Value, Place Place)>();
        foreach (var file in Directory.EnumerateFiles(Path.Combine(data.Folder, "text"), "*.txt").Order(StringComparer.Ordinal))
        {
            var name = "text/" + Path.GetFileName(file);
            var number = 0;
            foreach (var line in File.ReadLines(file))
            {
                var place = data.LineOf(name, ++number);
                if (line.Trim().Length == 0 || line.TrimStart().StartsWith("//", StringComparison.Ordinal))
                    continue;
                if (line.IndexOf('=') is not (> 0 and var at))
                {
                    yield return new(place, "a text is: KEY = words");
                    continue;
                }
                var key = line[..at].Trim();
                var value = line[(at + 1)..].Trim();
                if (texts.TryGetValue(key, out var first))
                    yield return new(place, $"{key} stands in {first.Place} already");
                texts[key] = (value, place);
                if (!key.EndsWith("_PATTERN", StringComparison.Ordinal) && !CanBeFilled(value))
                    yield return new(place, $"{key} has a stray brace");
            }
        }
        foreach (var (prefix, words, unasked) in Families)
        foreach (var word in Enum.GetNames(words).Except(unasked).Where(word => !texts.ContainsKey(prefix + word.ToUpperInvariant())))
            yield return new(data.LineOf("text", 0), $"{prefix}{word.ToUpperInvariant()} is missing");
        if (texts.TryGetValue("LABYRINTH_MAP_FLOOR_PATTERN", out var pattern))
            foreach (
                var quest in data.All<QuestMasterResponseData>()
                    .Where(quest => quest.category == "labyrinth" && !Regex.IsMatch(quest.title, pattern.Value))
            )
                yield return new(data.PlaceOf("quest", quest.quest_id), $"the floor is read from the title, and '{quest.title}' has none");
    }

    static bool CanBeFilled(string value)
    {
        try
        {
            return string.Format(CultureInfo.InvariantCulture, value, Values) != null;
        }
        catch (FormatException)
        {
            return false;
        }
    }
}
