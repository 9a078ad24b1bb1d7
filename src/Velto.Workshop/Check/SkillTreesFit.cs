using Velto.Server;

namespace Velto.Workshop;

/// <summary>The lights of a skill tree are compiled in: which there are depends on the weapon's rarity.</summary>
sealed class SkillTreesFit : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        foreach (var weapon in data.All<WeaponMasterResponseData>())
        {
            var has = (weapon.skill_tree ?? []).Select(node => node.tree_node_id).ToHashSet();
            var may = SkillTreeNodeUtils.GetNodeIds(Enum.Parse<Rarity>(weapon.rarity)).ToHashSet();
            var place = data.PlaceOf("weapon", weapon.weapon_id);
            if (has.Except(may).ToList() is { Count: > 0 } strange)
                yield return new(place, $"a {weapon.rarity} weapon has no nodes {string.Join(", ", strange)}");
            if (may.Except(has).ToList() is { Count: > 0 } missing)
                yield return new(place, $"nodes {string.Join(", ", missing)} teach nothing");
            var shape = SkillTreeNodePositionData.All.Find(shape => shape.name == weapon.skill_tree_model_id);
            if (has.Except(shape?.nodePositions.Select(static node => node.id) ?? []).ToList() is { Count: > 0 } homeless)
                yield return new(place, $"'{weapon.skill_tree_model_id}' has no place for nodes {string.Join(", ", homeless)}");
        }
    }
}
