using System.Reflection;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Skills and missions that the client's own code names, and what the tutorial points at.</summary>
sealed class CompiledNamesExist : ICheck
{
    const string TutorialSkill = "skill-charge-mid-r-li-phy-12";
    const int FIRST_NODE = 4,
        POINTS_OF_LESSON = 28;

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

        // The guide's flight ends over one light of the first sword's tree, and the points of the lesson before must reach for it.
        var isLearnt = data
            .Own.new_player[0]
            .weapons.Select(data.Get<WeaponMasterResponseData>)
            .Any(static weapon =>
                weapon.skill_tree?.FirstOrDefault(static node => node.tree_effect?.skill_id == TutorialSkill)
                    is { tree_node_id: FIRST_NODE }
                && PriceOfWay(Enum.Parse<Rarity>(weapon.rarity)) <= POINTS_OF_LESSON
            );
        if (!isLearnt)
            yield return new(
                data.LineOf("master/weapons.rows", 1),
                $"a new player's weapon must offer '{TutorialSkill}' on node {FIRST_NODE}, for {POINTS_OF_LESSON} points at most"
            );
    }

    static int PriceOfWay(Rarity rarity)
    {
        var price = 0;
        for (var id = FIRST_NODE; id > 0; id = SkillTreeNodeUtils.GetParentId(id))
            price += SkillTreeNodeUtils.GetRequiredSkillTreePoint(rarity, id);
        return price;
    }
}
