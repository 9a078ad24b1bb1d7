namespace Velto;

/// <summary>A result of random values, for trying the result pages without a battle.</summary>
[Spare]
public static class BattleResultDebugData
{
    const long SAMPLE_TIME = 1456365138;

    // csharpier-ignore
    static readonly (string Id, string AssetId, string Name)[] Characters =
    [
        ("character-aria", "chara_human_001_L00_M00", "Aria"), ("character-rolf", "chara_human_002_L00_M00", "Rolf"),
        ("character-fenn", "chara_human_003_L00_M00", "Fenn"), ("character-vela", "chara_human_004_L00_M00", "Vela"),
    ],
    Weapons =
    [
        ("weapon-sword-letter-opener", "prop_sword_001_n_ea", "Letter Opener"), ("weapon-axe-second-best-axe", "prop_axe_002_r_ea", "Second-Best Axe"),
        ("weapon-lance-arrears", "prop_lance_006_ssr_da", "Arrears"), ("weapon-sling-skipping-stone", "prop_sling_003_sr_wa", "Skipping Stone"),
    ];

    public static BattleResult GetData()
    {
        var result = new BattleResult
        {
            BattleId = "battleId",
            Status = BattleStatus.WIN,
            StaminaUpValue = Between(1, 2),
            FriendCountUpValue = Between(1, 2),
            EventPoint = OneIn(2) ? 0 : Between(100, 9999),
            Gold = Between(100, 9999),
            Score = Between(100, 9999),
            FriendSpaceCount = Between(1, 9),
            GoldBoxNum = Between(0, 98),
            SilverBoxNum = Between(0, 98),
            BronzeBoxNum = Between(0, 98),
            BattleRewards = [.. Enumerable.Range(0, Between(0, 19)).Select(static _ => Drop())],
            OnceRewards = [new Reward { Item = new ItemData(), RewardType = RewardType.STONE }],
            CharacterExp = Between(100, 999),
            IsSkillFlashNewFlag = OneIn(2),
        };
        SetRank(result);
        result.CharacterResultInfo = Enumerable
            .Range(0, Characters.Length)
            .Select(i => Character(i, result.CharacterExp))
            .ToDictionary(static chara => chara.CharacterId);
        SetSkillFlash(result);
        result.BattleResultUsers = [.. Enumerable.Range(0, Between(2, 3)).Select(_ => Friend(result.BattleId))];
        return result;
    }

    static int Between(int least, int most) => GameRandom.Range(least, most + 1);

    static bool OneIn(int cases) => GameRandom.Range(0, cases) == 0;

    static (string Id, string AssetId, string Name) AnyWeapon() => Weapons[GameRandom.Range(0, Weapons.Length)];

    static Reward Drop() => OneIn(2) ? new() { Item = new ItemData() } : new() { Weapon = new WeaponData() };

    static void SetRank(BattleResult result)
    {
        var rank = Between(1, ExpTableUtils.GetTableMaxLevel(TableType.RANK));
        var total = ExpTableUtils.GetTotalExp(rank, TableType.RANK);
        result.MyBeforeProfile = new ProfileData
        {
            Rank = rank,
            Exp = new UserPointData { Current = total + Between(0, 99) },
        };
        result.RankExp = total + Between(100, 1999);
        result.Rank = ExpTableUtils.GetLevelFromExp(result.RankExp, TableType.RANK);
        var gained = ExpTableUtils.GetLevelUpNumFromExp(rank, result.RankExp, TableType.RANK);
        result.IsRankUp = gained > 0;
        result.RankExpTable = ExpTableUtils.GetLimitedExpTable(rank, rank + gained, TableType.RANK);
    }

    static BattleResultCharacter Character(int order, int exp)
    {
        var before = CharacterBefore(order);
        var level = Math.Min(ExpTableUtils.GetLevelFromExp(exp + before.TotalExp, TableType.CHARACTER), before.MaxLevel);
        var chara = new BattleResultCharacter
        {
            CharacterId = before.CharacterId,
            BeforeCharacter = before,
            Order = order,
            LevelAfterBattle = level,
            IsLevelUp = level > before.Level,
            IsOpendQuest = OneIn(2),
            EarnedExp = Between(100, 999),
            CharacterExpTable = ExpTableUtils.GetLimitedExpTable(before.Level, level, TableType.CHARACTER),
            IsReinForcedPassiveSkill = OneIn(3),
            IsReinForcedSpecialSkill = OneIn(3),
        };
        if (chara.IsReinForcedPassiveSkill)
        {
            chara.BeforeReinForcedPassiveSkillName = "Sea Legs";
            chara.AfterReinForcedPassiveSkillName = "Sea Legs II";
        }
        if (chara.IsReinForcedSpecialSkill)
        {
            chara.BeforeReinForcedSpecialSkillName = "Tide Crown";
            chara.AfterReinForcedSpecialSkillName = "Tide Crown II";
        }
        return chara;
    }

    static UserCharacterData CharacterBefore(int order)
    {
        var chara = new UserCharacterData
        {
            CharacterId = Characters[order].Id,
            AssetId = Characters[order].AssetId,
            Name = Characters[order].Name,
            Attribute = (Attribute)Between(1, 6),
            Rarity = (Rarity)Between(1, 4),
            LimitBreak = Between(0, 4),
        };
        chara.MaxLevel = ExpTableUtils.GetCharacterMaxLevel(chara.Rarity, chara.LimitBreak);
        chara.Level = Between(1, chara.MaxLevel - 1);
        var reached = ExpTableUtils.GetTotalExp(chara.Level, TableType.CHARACTER);
        var next = ExpTableUtils.GetTotalExp(chara.Level + 1, TableType.CHARACTER);
        chara.TotalExp = Between(reached, next - 1);
        chara.Exp = chara.TotalExp - reached;
        chara.MaxExp = next - chara.TotalExp;
        return chara;
    }

    static void SetSkillFlash(BattleResult result)
    {
        var skill = new UserWeaponSkillData
        {
            Attribute = (Attribute)Between(1, 6),
            Category = (SkillCategory)Between(0, 5),
            CooldownTime = Between(0, 30),
            Kp = Between(0, 30),
            Rarity = (Rarity)Between(1, 4),
            SkillType = (SkillType)Between(0, 1),
            Name = "Second Thought",
            DescriptionFormat = "Strikes one enemy twice.\nThe second blow is the one that was meant.",
        };
        var weapon = new UserWeaponData
        {
            AssetId = AnyWeapon().AssetId,
            BaseName = AnyWeapon().Name,
            WeaponId = AnyWeapon().Id,
            SkillFlash = skill,
        };
        result.FlashSkill = skill;
        result.SkillFlashWeapon = weapon;
        result.SkillFlashCharacter = new UserCharacterData(result.CharacterResultInfo.Values.First().BeforeCharacter);
        result.ScoreRewards = [new Reward { Weapon = new WeaponData(weapon) }];
    }

    static FriendData Friend(string battleId) =>
        new()
        {
            BattleId = battleId,
            AccessTime = SAMPLE_TIME,
            UpdateTime = SAMPLE_TIME,
            Name = "Mirelle",
            Comment = "Looking for a lighthouse.",
            IsRequestable = OneIn(2),
            LeaderCharacterLevel = Between(1, 85),
            Rank = Between(1, 100),
        };
}
