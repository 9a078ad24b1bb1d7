using Velto.Server;

namespace Velto.Workshop;

/// <summary>Skills of all five kinds are looked up by id alone.</summary>
sealed class SkillsAreUnique : ICheck
{
    static readonly string[] Tables = ["skill_chain", "skill_charge", "skill_special", "skill_passive", "skill_enemy"];

    public IEnumerable<Finding> Run(GameData data) =>
        GameRows
            .All(data)
            .Where(row => Tables.Contains(row.Table))
            .GroupBy(row => row.Key)
            .Where(same => same.Count() > 1)
            .Select(same => new Finding(
                data.PlaceOf(same.Last().Table, same.Key),
                $"'{same.Key}' is a {string.Join(" and a ", same.Select(row => row.Table))}"
            ));
}
