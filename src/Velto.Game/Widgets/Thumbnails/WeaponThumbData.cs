namespace Velto;

/// <summary>What a weapon's thumbnail shows.</summary>
public class WeaponThumbData
{
    public enum Size
    {
        SIZE_90 = 90,
        SIZE_130 = 130,
        SIZE_140 = 140,
        SIZE_180 = 180,
        SIZE_210 = 210,
        SIZE_240 = 240,
    }

    public enum Type
    {
        NONE,
        LEVEL,
        STAR,
        TOTAL_POWER,
        P_ATTACK,
        P_DEFENCE,
        HP,
        M_ATTACK,
        M_DEFENCE,
        AUTO_SKILL_LV,
        EVOLVE_PT,
        SPECIAL_SKILL_TYPE,
    }

    public string id = "",
        assetId = "",
        weaponId = "";
    public Size size;
    public Type type;
    public Rarity rare;
    public Attribute attr;

    /// <summary>Decides which drawing stands in for a missing picture.</summary>
    public WeaponCategory category = WeaponCategory.NONE;
    public int lv,
        limitBreak;
    public IParameterData? parameter;
    public int totalPower;
    public long createTime;
    public int evolvePt,
        autoSkillLv,
        specialSkillInclude,
        liberate;

    public WeaponThumbData() { }

    public WeaponThumbData(IWeaponData data, Size size_, Type type_) => SetWeaponThumbData(data, size_, type_);

    public WeaponThumbData(IUserWeaponData data, Size size_, SkillCategory skillCategory, Sortkey sortKey) =>
        SetWeaponThumbData(data, size_, skillCategory, sortKey);

    public void SetWeaponThumbData(IWeaponData data, int level, Size size, Type type)
    {
        lv = level;
        SetWeaponThumbData(data, size, type);
    }

    public void SetWeaponThumbData(IWeaponData data, Size size_, Sortkey sortKey) =>
        SetWeaponThumbData(data, size_, ResolveTypeFromSortKey(sortKey));

    public void SetWeaponThumbData(IUserWeaponData data, Size size_, SkillCategory skillCategory, Sortkey sortKey)
    {
        specialSkillInclude = Count(data.ChainSkillList, skillCategory) + Count(data.ChargeSkillList, skillCategory);
        SetWeaponThumbData(data, size_, sortKey);
    }

    // By hand, because a list does this for every cell that comes into view.
    static int Count(List<IUserWeaponSkillData>? skills, SkillCategory category)
    {
        var count = 0;
        for (var i = 0; i < skills?.Count; i++)
            if (skills[i].Category == category)
                count++;
        return count;
    }

    public void SetWeaponThumbData(IWeaponData data, Size size_, Type type_)
    {
        id = weaponId = data.WeaponId;
        assetId = data.AssetId;
        attr = data.Attribute;
        rare = data.Rarity;
        category = data.Category;
        size = size_;
        type = type_;
        liberate = 0;
        if (data is not IUserWeaponData owned)
            return;
        id = owned.UserWeaponId;
        lv = owned.Level;
        limitBreak = owned.LimitBreak;
        parameter = owned.Param;
        totalPower = owned.TotalPower;
        createTime = owned.CreateTime;
        evolvePt = SkillTreeNodeUtils.GetOwnSkillTreePoint(owned.Rarity, owned.Level, owned.SkillTreeIds);
        autoSkillLv = owned.PassiveSkill?.Level ?? 0;
        liberate = owned.Liberation;
    }

    public static Type ResolveTypeFromSortKey(Sortkey key) =>
        key switch
        {
            Sortkey.TOTAL_POWER => Type.TOTAL_POWER,
            Sortkey.ATTACK => Type.P_ATTACK,
            Sortkey.DEFENSE => Type.P_DEFENCE,
            Sortkey.HP => Type.HP,
            Sortkey.MAGIC_ATTACK => Type.M_ATTACK,
            Sortkey.MAGIC_DEFENSE => Type.M_DEFENCE,
            Sortkey.LIMIT_BREAK => Type.STAR,
            Sortkey.AUTO_SKILL => Type.AUTO_SKILL_LV,
            Sortkey.EVOLVE_PT => Type.EVOLVE_PT,
            Sortkey.SPECIAL_SKILL => Type.SPECIAL_SKILL_TYPE,
            _ => Type.LEVEL,
        };
}
