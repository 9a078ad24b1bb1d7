using Velto.Server;

namespace Velto.Workshop;

/// <summary>Whoever has brought a weapon to its end can learn all of its tree, and each skill of it can still grow.</summary>
sealed class TreesCanBeLearnt : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        foreach (var weapon in data.All<WeaponRow>().Where(static weapon => weapon.skill_tree is { Length: > 0 }))
        {
            var place = data.PlaceOf("weapon", weapon.weapon_id);
            var rarity = Enum.Parse<Rarity>(weapon.rarity);
            var level = HighestOf(data, weapon);
            if (
                weapon
                    .skill_tree.Select(static node => node.tree_node_id)
                    .Where(node => SkillTreeNodeUtils.GetOwnSkillTreePoint(rarity, level, [.. WayTo(node)]) < 0)
                    .ToList() is
                { Count: > 0 } dear
            )
                yield return new(place, $"at its last level, {level}, it can't pay for the nodes {string.Join(", ", dear)}");

            var taught = weapon
                .skill_tree.Select(static node => node.tree_effect?.skill_id)
                .Where(static id => !string.IsNullOrEmpty(id))
                .ToList();
            foreach (var skill in taught.Except(weapon.active_skill_ids ?? []))
                yield return new(place, $"'{skill}' can't grow: active_skill_ids lacks it");
            foreach (var skill in taught.Append(weapon.default_skill).GroupBy(static id => id).Where(static same => same.Count() > 1))
                yield return new(place, $"'{skill.Key}' is taught twice");
        }
    }

    static int HighestOf(GameData data, WeaponRow weapon)
    {
        var setting = data.Master.common_setting.data;
        return Levels.HighestOf(
            setting,
            weapon,
            setting.weapon.max_limit_break,
            weapon.liberation is null ? 0 : setting.weapon.max_liberation
        );
    }

    static IEnumerable<int> WayTo(int node)
    {
        for (; node > 0; node = SkillTreeNodeUtils.GetParentId(node))
            yield return node;
    }
}
