using System.Runtime.CompilerServices;

namespace Velto;

/// <summary>A weapon in the list, with a sign when its tree has something to learn.</summary>
public class SkillTreeCellView : WeaponCellView
{
    // A weapon that has changed is another record. Scrolling must not search the trees again.
    static readonly ConditionalWeakTable<IUserWeaponData, StrongBox<WeaponThumbnailTextIconType>> Signs = [];

    protected override void Fill(WeaponThumb thumb) =>
        thumb.SetTextIcon(Signs.GetValue(WeaponData, static weapon => new(SignOf(weapon))).Value);

    static WeaponThumbnailTextIconType SignOf(IUserWeaponData weapon)
    {
        var learnt = weapon.SkillTreeIds ?? [];
        var nodes = weapon.SkillTreeNodes ?? [];
        if (SkillTreeNodeUtils.GetSkillNodeList(nodes).Exists(IsPayable))
            return WeaponThumbnailTextIconType.SKILL_GET;
        return SkillTreeNodeUtils.IsEnableSkillTree(weapon.Rarity, weapon.Level, learnt)
            ? WeaponThumbnailTextIconType.EVOLVE_PT_DIVIDE
            : WeaponThumbnailTextIconType.NULL;

        bool IsPayable(ISkillTree skill) =>
            SkillTreeNodeUtils.GetNodeIdsUntilTarget(skill, nodes, learnt) is [_, ..] path
            && SkillTreeNodeUtils.IsCompletable(weapon.Rarity, path, weapon.Level, learnt);
    }
}
