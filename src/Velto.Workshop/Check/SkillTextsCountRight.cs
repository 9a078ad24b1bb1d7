using System.Text.RegularExpressions;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>A text that names the seconds of an effect, such as "%d%" for the first and "%d-1%" for the second, must not say 0.</summary>
sealed partial class SkillTextsCountRight : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        foreach (var (table, id, row) in GameRows.All(data))
        {
            if (table is not ("skill_chain" or "skill_charge" or "skill_special"))
                continue;
            dynamic skill = row; // of a type of its own in each table, with the same members
            foreach (Match mark in Seconds().Matches((string?)skill.description ?? ""))
            {
                var effect = mark.Groups[1].Success ? int.Parse(mark.Groups[1].Value) : 0;
                List<int>? seconds = effect < skill.effects.Length ? skill.effects[effect].trigger_true.duration : null;
                if (seconds is not [> 0, ..])
                    yield return new(data.PlaceOf(table, id), $"'{mark.Value}' would say 0: that effect has no seconds");
            }
        }
    }

    [GeneratedRegex("%d(?:-([0-9]+))?%")]
    private static partial Regex Seconds();
}
