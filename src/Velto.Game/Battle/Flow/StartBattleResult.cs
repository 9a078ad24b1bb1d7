namespace Velto;

/// <summary>What came of the wish to fight: a battle to join, or why there is none.</summary>
public class StartBattleResult
{
    public bool IsSuccess { get; set; }
    public BattleStartResponseType ResponseType { get; set; }

    /// <summary>How a battle ended that is over already.</summary>
    public BattleStatus BattleStatus { get; set; }
    public BattleUserStatus MyBattlePalloStatus { get; set; }
    public Stage? StageInfo { get; set; }

    /// <summary>The player goes back into his own battle.</summary>
    public bool IsRestartUser { get; set; }
    public bool IsOverwriteSkillFlash { get; set; }
    public IUserCharacterData? SkillFlashCharacter { get; set; }
    public bool IsSkillFlashNewFlag { get; set; }
    public IUserWeaponData? SkillFlashWeapon { get; set; }

    /// <summary>Learned in the last battle and not settled yet.</summary>
    public ISkillData? FlashSkill { get; set; }
    public IProfileData? MyBeforeProfile { get; set; }
    public bool InvalidUserToken { get; set; }
    public BattleType BattleType { get; set; }
}
