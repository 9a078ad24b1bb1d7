namespace Velto;

/// <summary>How a battle ended: what the player won, and how he and his characters have grown.</summary>
public class BattleResult
{
    public string BattleId { get; set; } = "";
    public string? QuestId { get; set; }
    public bool IsFirstClear { get; set; }
    public BattleStatus Status { get; set; }
    public AutoMatchingType MatchingType { get; set; }
    public int CharacterExp { get; set; }
    public int RankExp { get; set; }
    public bool IsRankUp { get; set; }
    public bool IsOverwriteSkillFlash { get; set; }
    public int Rank { get; set; }
    public Dictionary<int, int> RankExpTable { get; set; } = [];
    public int StaminaUpValue { get; set; }
    public int FriendCountUpValue { get; set; }
    public bool IsEvent { get; set; }
    public int EventPoint { get; set; }
    public int Gold { get; set; }

    /// <summary>What the guild has taken of it before.</summary>
    public int GuildTax { get; set; }
    public int GoldBoxNum { get; set; }
    public int SilverBoxNum { get; set; }
    public int BronzeBoxNum { get; set; }
    public IUserCharacterData? SkillFlashCharacter { get; set; }
    public bool IsSkillFlashNewFlag { get; set; }
    public IUserWeaponData? SkillFlashWeapon { get; set; }
    public ISkillData? FlashSkill { get; set; }
    public IReward[]? BattleRewards { get; set; }
    public IReward[]? OnceRewards { get; set; }
    public IReward[]? ScoreRewards { get; set; }
    public IReward[]? AdditionalRewards { get; set; }

    /// <summary>Whether weapons among the rewards found no room.</summary>
    public bool IsPartlyAmongPresents { get; set; }
    public bool IsScoreQuest { get; set; }
    public int Score { get; set; }
    public BattleResultScoreRank HpRank { get; set; }
    public BattleResultScoreRank DamageRank { get; set; }
    public BattleResultScoreRank ParticipentRank { get; set; }
    public BattleResultScoreRank TimeRank { get; set; }
    public BattleResultScoreRank TotalRank { get; set; }
    public int MaxDamage { get; set; }
    public string MaxDamageUserId { get; set; } = "";
    public string MaxDamageUserName { get; set; } = "";
    public int ParticipentNum { get; set; }
    public int HpPercentage { get; set; }
    public string MvpUserId { get; set; } = "";
    public string MvpUserName { get; set; } = "";
    public Dictionary<string, BattleResultCharacter> CharacterResultInfo { get; set; } = [];
    public IFriendData[] BattleResultUsers { get; set; } = [];
    public int FriendSpaceCount { get; set; }
    public IProfileData MyBeforeProfile { get; set; } = null!;
    public BattleUserStatus MyBattlePalloStatus { get; set; }
    public int ElapsedTime { get; set; }
    public BattleUserTotalDamage[] UserTotalDamages { get; set; } = [];
    public BattleUserScoreInfo[] UserScoreInfos { get; set; } = [];
    public BattleType BattleType { get; set; }
    public BattleHuntRate HuntRate { get; set; } = null!;
    public int ScoreBonusUp { get; set; }
    public string EventScheduleId { get; set; } = "";
}
