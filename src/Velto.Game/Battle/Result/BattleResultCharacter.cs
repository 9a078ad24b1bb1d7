namespace Velto;

/// <summary>What one character got out of a battle.</summary>
public class BattleResultCharacter
{
    public string CharacterId { get; set; } = "";
    public bool IsLevelUp { get; set; }
    public int Order { get; set; }
    public bool IsReinForcedSpecialSkill { get; set; }
    public bool IsReinForcedPassiveSkill { get; set; }
    public Dictionary<int, int> CharacterExpTable { get; set; } = [];
    public int LevelAfterBattle { get; set; }
    public bool IsOpendQuest { get; set; }
    public string? BeforeReinForcedPassiveSkillName { get; set; }
    public string? AfterReinForcedPassiveSkillName { get; set; }
    public string? AfterReinForcedPassiveSkillDescription { get; set; }
    public string? BeforeReinForcedSpecialSkillName { get; set; }
    public string? AfterReinForcedSpecialSkillName { get; set; }
    public string? AfterReinForcedSpecialSkillDescription { get; set; }
    public IUserCharacterData? BeforeCharacter { get; set; }
    public int EarnedExp { get; set; }
    public bool IsExpAdjustment { get; set; }
}
