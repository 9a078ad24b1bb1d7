using System.Text.RegularExpressions;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>A text that names the seconds of an effect, such as "%d%" for the first and "%d-1%" for the second, must not say 0.</summary>
sealed partial class SkillTextsCountRight : ICheck
{
    readonly record struct Skill(string Table, string Id, string? Text, IEnumerable<List<int>?> Durations);

    public IEnumerable<Finding> Run(GameData data) =>
        from skill in Skills(data)
        from Match mark in Seconds().Matches(skill.Text ?? "")
        let effect = mark.Groups[1].Success ? int.Parse(mark.Groups[1].Value) : 0
        where skill.Durations.ElementAtOrDefault(effect) is not [> 0, ..]
        select new Finding(data.PlaceOf(skill.Table, skill.Id), $"'{mark.Value}' would say 0: that effect has no seconds");

    static IEnumerable<Skill> Skills(GameData data) =>
        data.All<SkillChainMasterResponseData>()
            .Select(static row => new Skill(
                "skill_chain",
                row.skill_chain_id,
                row.description,
                row.effects.Select(static effect => effect.trigger_true.duration)
            ))
            .Concat(
                data.All<SkillChargeMasterResponseData>()
                    .Select(static row => new Skill(
                        "skill_charge",
                        row.skill_charge_id,
                        row.description,
                        row.effects.Select(static effect => effect.trigger_true.duration)
                    ))
            )
            .Concat(
                data.All<SkillSpecialMasterResponseData>()
                    .Select(static row => new Skill(
                        "skill_special",
                        row.skill_special_id,
                        row.description,
                        row.effects.Select(static effect => effect.trigger_true.duration)
                    ))
            );

    [GeneratedRegex("%d(?:-([0-9]+))?%")]
    private static partial Regex Seconds();
}
