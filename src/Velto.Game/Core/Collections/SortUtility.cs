namespace Velto;

/// <summary>Order of weapons and characters in lists. Ends in newest, book number and identity, so that equal ones keep their places.</summary>
public static class SortUtility
{
    public static int SortDataComparator(IUserSortData a, IUserSortData b, Sortkey sortKey, SortType sortType)
    {
        var c = Direction(sortType);
        var r =
            c
            * sortKey switch
            {
                Sortkey.RARITY => a.Rarity - b.Rarity,
                Sortkey.TOTAL_POWER => a.TotalPower - b.TotalPower,
                Sortkey.CREATE => a.CreateTime.CompareTo(b.CreateTime),
                Sortkey.ATTACK => a.Param.PhysicalAttack - b.Param.PhysicalAttack,
                Sortkey.DEFENSE => a.Param.PhysicalDefense - b.Param.PhysicalDefense,
                Sortkey.HP => a.Param.Hp - b.Param.Hp,
                Sortkey.MAGIC_ATTACK => a.Param.MagicAttack - b.Param.MagicAttack,
                Sortkey.MAGIC_DEFENSE => a.Param.MagicDefense - b.Param.MagicDefense,
                Sortkey.LIMIT_BREAK => a.LimitBreak - b.LimitBreak,
                _ => a.Level - b.Level,
            };
        if (r == 0 && sortKey == Sortkey.LEVEL)
            r = c * (a.Rarity - b.Rarity);
        if (r == 0 && sortKey == Sortkey.RARITY)
            r = c * (a.Level - b.Level);
        return SortCommonComparator(sortKey, r, c, a, b);
    }

    public static int UserWeaponDataComparator(
        IUserWeaponData a,
        IUserWeaponData b,
        Sortkey sortKey,
        SortType sortType,
        SkillCategory specialtySkill = SkillCategory.NONE
    )
    {
        var c = Direction(sortType);
        int r;
        switch (sortKey)
        {
            // A weapon without an automatic skill counts as one of level 0.
            case Sortkey.AUTO_SKILL:
                r = c * ((a.PassiveSkill?.Level ?? 0) - (b.PassiveSkill?.Level ?? 0));
                break;
            case Sortkey.EVOLVE_PT:
                r = c * (Points(a) - Points(b));
                break;
            case Sortkey.SPECIAL_SKILL when specialtySkill == SkillCategory.NONE:
                return SortCommonComparator(sortKey, 0, c, a, b);
            case Sortkey.SPECIAL_SKILL:
                r = c * (Count(a, specialtySkill) - Count(b, specialtySkill));
                break;
            default:
                return SortDataComparator(a, b, sortKey, sortType);
        }
        return r != 0 ? r : SortDataComparator(a, b, Sortkey.RARITY, sortType);
    }

    public static int SortCommonComparator(Sortkey sortkey, int result, int coefficient, IUserSortData a, IUserSortData b)
    {
        if (result == 0 && sortkey != Sortkey.CREATE)
            result = coefficient * a.CreateTime.CompareTo(b.CreateTime);
        if (result == 0)
            result = coefficient * a.BookNumber.CompareTo(b.BookNumber);
        return result != 0 ? result : coefficient * a.GetHashCode().CompareTo(b.GetHashCode());
    }

    static int Direction(SortType sortType) => sortType == SortType.ASC ? 1 : -1;

    static int Points(IUserWeaponData weapon) => SkillTreeNodeUtils.GetOwnSkillTreePoint(weapon.Rarity, weapon.Level, weapon.SkillTreeIds);

    // Asked once for each comparison, so the two lists are walked as they are instead of being joined.
    static int Count(IUserWeaponData weapon, SkillCategory category) =>
        Count(weapon.ChainSkillList, category) + Count(weapon.ChargeSkillList, category);

    static int Count(List<IUserWeaponSkillData>? skills, SkillCategory category)
    {
        var count = 0;
        for (var i = 0; i < (skills?.Count ?? 0); i++)
            if (skills![i].Category == category)
                count++;
        return count;
    }
}
