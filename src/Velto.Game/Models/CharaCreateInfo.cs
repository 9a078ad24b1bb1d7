namespace Velto;

/// <summary>All that is needed to show a character in a battle or a menu.</summary>
public class CharaCreateInfo
{
    public string userId = "";
    public string charaMasterId = "";
    public string assetId = "";
    public string charaName = "";
    public int charaLv;
    public IUserWeaponData attackWeapon = null!;
    public IUserWeaponData bioWeapon = null!;
    public string effectWeaponAssetId = "";
    public string skeletonType = "";
    public int limitBreak;
    public Rarity rarity;
    public Attribute attribute;
    public EnemySize enemySize;
    public EnemyGrade enemyGrade;
    public ChainSkillData[] chainSkills = [];
    public ChargeSkillData[] chargeSkills = [];
    public ISkillData specialSkill = null!;
    public ISkillData skillFlash = null!;
    public ISkillData[] enemySkillSets = [];
    public List<string> loadAnimationClipNameList = [];
    public string voiceId = "";

    public bool IsEnemy { get; set; }

    /// <summary>A person who fights as a boss and is wrapped in light.</summary>
    public bool HasAura { get; set; }
    public bool IsPlayer => !IsEnemy;
    public string AttackWeaponAssetId { get; set; } = "";
    public WeaponCategory AttackWeaponCategory { get; set; }

    public bool IsEnemyBoss() => IsEnemy && enemyGrade is (EnemyGrade.BOSS or EnemyGrade.EXBOSS);
}
