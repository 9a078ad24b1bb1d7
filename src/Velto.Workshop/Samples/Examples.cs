using Velto.Server;
using Attribute = Velto.Attribute;

namespace Velto.Workshop;

/// <summary>A character, weapons, skills and items for samples, without any server.</summary>
static class Examples
{
    static readonly Lazy<GameData> Data = new(static () => GameData.Load(GameDataFolder.Of("")));

    static MasterResponseDto Master => Data.Value.Master;

    /// <summary>For samples that count by the game's settings.</summary>
    public static void UseSettings() => VeltoCommonSetting.UpdateData(Master.common_setting);

    /// <summary>The weapons of the game's data again and again, each with a level of its own, the rarest first.</summary>
    public static List<UserWeaponData> Weapons(int count) =>
        [
            .. Enumerable
                .Range(0, count)
                .Select(static i => WeaponOf(Master.weapon.data[i % Master.weapon.data.Length], i))
                .OrderByDescending(static weapon => weapon.Rarity),
        ];

    /// <summary>Of another kind for each rarity.</summary>
    public static UserWeaponData WeaponOf(Rarity rarity) =>
        WeaponOf(
            Master.weapon.data.First(row =>
                Word<Rarity>(row.rarity) == rarity
                && row.category
                    == rarity switch
                    {
                        Rarity.N => "axe",
                        Rarity.R => "bow",
                        Rarity.SR => "wand",
                        _ => "sword",
                    }
            ),
            (int)rarity * 7
        );

    static UserWeaponData WeaponOf(WeaponRow row, int number) =>
        new()
        {
            WeaponId = row.weapon_id,
            UserWeaponId = $"u{number}",
            BaseName = row.name,
            AssetId = row.asset_id,
            Category = Word<WeaponCategory>(row.category),
            Attribute = Word<Attribute>(row.attribute),
            Rarity = Word<Rarity>(row.rarity),
            Level = 1 + number * 37 % 80,
            MaxLevel = 80,
            LimitBreak = number % 5,
            TotalPower = 900 + number * 53,
            Param = Parameters(20 + number),
            IsLock = number % 7 == 3,
            ChainSkillList = Chains,
            ChargeSkillList = Charges,
            SkillTreeIds = [],
        };

    /// <summary>One of those who can join the party.</summary>
    public static UserCharacterData CharacterOf(int number)
    {
        var row = Master.character.data[number];
        var character = Character;
        character.CharacterId = row.character_id;
        character.Name = row.name;
        character.AssetId = row.asset_id;
        character.Rarity = Word<Rarity>(row.rarity);
        character.Attribute = Word<Attribute>(row.attribute);
        return character;
    }

    public static UserItemData ItemOf(string itemId)
    {
        var row = Master.item.data.First(row => row.item_id == itemId);
        return new()
        {
            ItemId = itemId,
            Name = row.name,
            AssetId = row.asset_id,
            Type = Word<ItemType>(row.type),
            Category = Word<ItemCategory>(row.category),
            EffectType = row.effect is { effect_type: { } effect } ? Word<ItemEffectType>(effect) : default,
            Rarity = Word<Rarity>(row.rarity),
            Attribute = Word<Attribute>(row.attribute),
            Quantity = 12,
        };
    }

    public static List<IBannerData> Banners =>
        [.. Data.Value.Own.banner.Select(static row => new BannerData { AssetId = row.asset_id, Title = row.title })];

    static T Word<T>(string word)
        where T : struct, Enum => Enum.Parse<T>(word, ignoreCase: true);

    public static ParameterData Parameters(int of) =>
        new()
        {
            Hp = of * 12,
            PhysicalAttack = of * 3,
            PhysicalDefense = of * 2,
            MagicAttack = of * 4,
            MagicDefense = of * 2 + 13,
            Critical = 0.125,
            Speed = of / 2,
        };

    public static UserWeaponSkillData Skill(SkillType type, SkillCategory category, Attribute attribute, string name, string text) =>
        new()
        {
            SkillId = name,
            Name = name,
            DescriptionFormat = text,
            SkillType = type,
            Category = category,
            Attribute = attribute,
            Kp = 3,
            CooldownTime = 24,
            Level = 4,
            MaxLevel = 10,
        };

    public static List<IUserWeaponSkillData> Chains =>
        [
            Skill(SkillType.CHAIN, SkillCategory.PHYSICAL_ATTACK, Attribute.WATER, "Undertow", "Strikes one enemy three times."),
            Skill(SkillType.CHAIN, SkillCategory.BUFF, Attribute.WIND, "Fair Wind", "Raises the party's speed for 20 seconds."),
        ];

    public static List<IUserWeaponSkillData> Charges =>
        [
            Skill(SkillType.CHARGE, SkillCategory.MAGIC_ATTACK, Attribute.DARK, "Nightfall", "Dark damage to all enemies; may blind them."),
            Skill(
                SkillType.CHARGE,
                SkillCategory.DEFENSE,
                Attribute.EARTH,
                "Breakwater",
                "Halves the damage that the party takes for a while."
            ),
        ];

    public static UserWeaponData Weapon =>
        new()
        {
            WeaponId = "w",
            UserWeaponId = "u",
            BaseName = "Tidecaller",
            AssetId = "prop_sword_007_ssr_wa",
            Category = WeaponCategory.SWORD,
            Attribute = Attribute.WATER,
            Rarity = Rarity.SSR,
            Level = 64,
            MaxLevel = 80,
            Exp = 320,
            MaxExp = 800,
            LimitBreak = 3,
            TotalPower = 4820,
            Param = Parameters(80),
            ChainSkillList = Chains,
            ChargeSkillList = Charges,
            SkillTreeIds = [],
            PassiveSkill = Skill(SkillType.PASSIVE, SkillCategory.BUFF, Attribute.WATER, "Salt Edge", "Attacks with water do 8 % more."),
        };

    /// <summary>It has learnt all that its tree teaches, and has an idea as well.</summary>
    public static UserWeaponData WeaponWithAnIdea
    {
        get
        {
            var weapon = Weapon;
            weapon.ChargeSkillList!.Add(
                Skill(SkillType.CHARGE, SkillCategory.BUFF, Attribute.LIGHT, "Good Morning, All", "Wakes everybody.")
            );
            return weapon;
        }
    }

    public static UserCharacterData Character =>
        new()
        {
            CharacterId = "c",
            Name = "Aria",
            AssetId = "chara_human_001_L00_M00",
            SkeletonType = "human",
            Rarity = Rarity.SSR,
            Attribute = Attribute.WATER,
            Level = 42,
            MaxLevel = 60,
            Exp = 120,
            MaxExp = 400,
            LimitBreak = 2,
            TotalPower = 12840,
            Param = Parameters(160),
            AttackSpecialtyWeapon = WeaponCategory.SWORD,
            DefenseSpecialtyWeapon = WeaponCategory.SHIELD,
            SpecialtySkill = SkillCategory.PHYSICAL_ATTACK,
            SpecialAttack = new UserCharacterSkillData
            {
                Name = "Tide Crown",
                DescriptionFormat = "A wave of water breaks over all enemies.",
                SkillType = SkillType.SPECIAL,
            },
            PassiveSkill = new UserCharacterSkillData
            {
                Name = "Sea Legs",
                DescriptionFormat = "Never loses speed by effects.",
                SkillType = SkillType.PASSIVE,
            },
        };

    public static UserItemData Tonic =>
        new()
        {
            ItemId = "i",
            Name = "Sunlit Tonic",
            AssetId = "item_dew_02",
            Type = ItemType.ENHANCE,
            Rarity = Rarity.SR,
            Attribute = Attribute.NONE,
            Exp = 100,
            Quantity = 12,
        };
}
