using Attribute = Velto.Attribute;

namespace Velto.Workshop;

/// <summary>A character, weapons, skills and items for samples, without any server.</summary>
static class Examples
{
    public static ParameterData Parameters(int of) => new() { Hp = of * 12, PhysicalAttack = of * 3, PhysicalDefense = of * 2, MagicAttack = of * 4, MagicDefense = of * 2 + 13, Critical = 0.125, Speed = of / 2 };

    public static UserWeaponSkillData Skill(SkillType type, SkillCategory category, Attribute attribute, string name, string text) => new()
    {
        SkillId = name, Name = name, DescriptionFormat = text, SkillType = type, Category = category, Attribute = attribute, Kp = 3, CooldownTime = 24, Level = 4
    };

    public static List<IUserWeaponSkillData> Chains =>
    [
        Skill(SkillType.CHAIN, SkillCategory.PHYSICAL_ATTACK, Attribute.WATER, "Undertow", "Strikes one enemy three times."),
        Skill(SkillType.CHAIN, SkillCategory.BUFF, Attribute.WIND, "Fair Wind", "Raises the party's speed for 20 seconds.")
    ];

    public static List<IUserWeaponSkillData> Charges =>
    [
        Skill(SkillType.CHARGE, SkillCategory.MAGIC_ATTACK, Attribute.DARK, "Nightfall", "Dark damage to all enemies; may blind them."),
        Skill(SkillType.CHARGE, SkillCategory.DEFENSE, Attribute.EARTH, "Breakwater", "Halves the damage that the party takes for a while.")
    ];

    public static UserWeaponData Weapon => new()
    {
        WeaponId = "w", UserWeaponId = "u", BaseName = "Tidecaller", AssetId = "prop_sword_301", Category = WeaponCategory.SWORD, Attribute = Attribute.WATER, Rarity = Rarity.SSR, Level = 64, MaxLevel = 80, Exp = 320, MaxExp = 800,
        LimitBreak = 3, TotalPower = 4820, Param = Parameters(80), ChainSkillList = Chains, ChargeSkillList = Charges, SkillTreeIds = [],
        PassiveSkill = Skill(SkillType.PASSIVE, SkillCategory.BUFF, Attribute.WATER, "Salt Edge", "Attacks with water do 8 % more.")
    };

    public static UserCharacterData Character => new()
    {
        CharacterId = "c", Name = "Aria", AssetId = "chara_aria", Rarity = Rarity.SSR, Attribute = Attribute.WATER, Level = 42, MaxLevel = 60, Exp = 120, MaxExp = 400, LimitBreak = 2, TotalPower = 12840,
        Param = Parameters(160), AttackSpecialtyWeapon = WeaponCategory.SWORD, DefenseSpecialtyWeapon = WeaponCategory.SHIELD, SpecialtySkill = SkillCategory.PHYSICAL_ATTACK,
        SpecialAttack = new UserCharacterSkillData { Name = "Tide Crown", DescriptionFormat = "A wave of water breaks over all enemies.", SkillType = SkillType.SPECIAL },
        PassiveSkill = new UserCharacterSkillData { Name = "Sea Legs", DescriptionFormat = "Never loses speed by effects.", SkillType = SkillType.PASSIVE }
    };

    public static UserItemData Tonic => new() { ItemId = "i", Name = "Sunlit Tonic", AssetId = "", Type = ItemType.ENHANCE, Rarity = Rarity.SR, Attribute = Attribute.NONE, Exp = 100, Quantity = 12 };
}
