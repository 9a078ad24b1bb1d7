namespace Velto.Workshop;

/// <summary>Results and players for the samples of a battle's popups.</summary>
static class ResultExamples
{
    public static FriendData[] Players =>
        [
            Player(1, "Tobren", "Hits things. Mostly the right ones."),
            Player(2, "Pimsy", "Looking for a lighthouse, or for whoever took it."),
            Player(3, "Oakes", "Evenings only."),
        ];

    static FriendData Player(int number, string name, string comment) =>
        new()
        {
            UserId = name,
            Name = name,
            Comment = comment,
            Rank = 17 * number,
            TotalPower = 14_210 * number,
            MaxTotalPower = 15_000 * number,
            AccessTime = DateTimeOffset.UtcNow.AddHours(-5 * number).ToUnixTimeMilliseconds(),
            LeaderCharacter = Examples.CharacterOf(number),
            IsRequestable = true,
        };

    public static BattleResult Scored =>
        new()
        {
            Score = 48_260,
            TotalRank = BattleResultScoreRank.SS,
            ElapsedTime = 128_000,
            TimeRank = BattleResultScoreRank.S,
            MaxDamage = 9460,
            MaxDamageUserName = "Mirelle",
            DamageRank = BattleResultScoreRank.A,
            HpPercentage = 64,
            HpRank = BattleResultScoreRank.B,
            ParticipentNum = 1,
        };

    public static BattleResult Taught =>
        new()
        {
            CharacterResultInfo =
            {
                ["c"] = new()
                {
                    CharacterId = "c",
                    BeforeCharacter = Examples.Character,
                    IsOpendQuest = true,
                    AfterReinForcedPassiveSkillName = "Sea Legs",
                    AfterReinForcedPassiveSkillDescription = "Never loses speed by effects.",
                    AfterReinForcedSpecialSkillName = "Tide Crown II",
                    AfterReinForcedSpecialSkillDescription =
                        "A higher wave of water breaks over all enemies, and slows those that are left.",
                },
            },
        };

    public static BattleResult Flashed(bool isOverwrite)
    {
        var weapon = Examples.Weapon;
        weapon.SkillFlash = Examples.Charges[1];
        return new()
        {
            SkillFlashWeapon = weapon,
            FlashSkill = Examples.Charges[0],
            IsOverwriteSkillFlash = isOverwrite,
        };
    }

    public static GenericPopupData Titled(string key) => new() { Title = I18nHelper.Get(key) };
}
