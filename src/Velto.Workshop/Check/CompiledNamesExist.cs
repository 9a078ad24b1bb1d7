using System.Reflection;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Skills and missions that the client's own code names, and what the tutorial points at.</summary>
sealed class CompiledNamesExist : ICheck
{
    const string TutorialSkill = "skill-charge-mid-r-li-phy-12";
    const int DearestFirstNode = 8;

    public IEnumerable<Finding> Run(GameData data)
    {
        var known = GameRows
            .All(data)
            .Where(row => row.Table.StartsWith("skill_", StringComparison.Ordinal) || row.Table == "mission")
            .Select(row => row.Key)
            .ToHashSet();
        var named = typeof(VeltoConfig)
            .GetFields(BindingFlags.Public | BindingFlags.Static)
            .Where(field => field.IsLiteral && field.FieldType == typeof(string))
            .Select(field => (string)field.GetRawConstantValue()!);
        foreach (
            var name in named
                .Append(TutorialSkill)
                .Where(name => name.StartsWith("skill-", StringComparison.Ordinal) || name.StartsWith("mission-", StringComparison.Ordinal))
        )
            if (!known.Contains(name))
                yield return new(data.LineOf("master", 0), $"the client's code asks for '{name}'");

        // The guide takes the player to a light of the first sword's tree; it has to be within reach.
        var first = data.Own.new_player[0].weapons.Select(data.Get<WeaponMasterResponseData>).ToList();
        var nodes = first
            .SelectMany(weapon =>
                (weapon.skill_tree ?? [])
                    .Where(node => node.tree_effect?.skill_id == TutorialSkill)
                    .Select(node => SkillTreeNodeUtils.GetRequiredSkillTreePoint(Enum.Parse<Rarity>(weapon.rarity), node.tree_node_id))
            )
            .ToList();
        if (!nodes.Any(cost => cost is > 0 and <= DearestFirstNode))
            yield return new(
                data.LineOf("master/weapons.rows", 1),
                $"a new player's weapon must offer '{TutorialSkill}' for {DearestFirstNode} points at most"
            );
    }
}
