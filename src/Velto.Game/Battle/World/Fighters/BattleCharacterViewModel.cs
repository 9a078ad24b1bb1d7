namespace Velto;

/// <summary>One character of a battle as its figure and the panels see it; it follows the rules' character hit by hit.</summary>
[Family(Loader = "BattleCharacter", Order = 2)]
public partial class BattleCharacterViewModel : ViewModel
{
    public partial bool IsCreated { get; set; }

    [Bound]
    public partial bool IsActiveCharacter { get; set; }

    public partial BattleUserViewModel? BattleUser { get; set; }

    public partial int Lv { get; set; }

    public partial string Id { get; set; }

    public partial string CharaMasterId { get; set; }

    public partial string AssetId { get; set; }

    [Bound]
    public partial int Index { get; set; }

    public partial string Name { get; set; }

    public partial int LimitBreak { get; set; }

    public partial string SkeletonType { get; set; }

    public partial Rarity Rarity { get; set; }

    public partial Attribute Attribute { get; set; }

    public partial bool IsEnemy { get; set; }

    public partial EnemySize EnemySize { get; set; }

    public partial EnemyGrade EnemyGrade { get; set; }

    public partial IUserWeaponData? BioWeapon { get; set; }

    public partial IUserWeaponData? AttackWeapon { get; set; }

    public partial string? AttackWeaponAssetId { get; set; }

    public partial string? EffectWeaponAssetId { get; set; }

    public partial ChainSkillData[]? ChainSkills { get; set; }

    public partial ChargeSkillData[]? ChargeSkills { get; set; }

    public partial ISkillData? SpecialSkill { get; set; }

    public partial ISkillData[]? EnemySkillSets { get; set; }

    public partial ISkillData? SkillFlash { get; set; }

    public partial SkillCategory SpecialtySkill { get; set; }

    [Bound]
    public partial ReserveEnemySkillInfo? ReserveEnemySkill { get; set; }

    public partial int HP { get; set; }

    public partial int KP { get; set; }

    public partial int MaxHP { get; set; }

    /// <summary>From 0 to 1, where the special skill is ready.</summary>
    public partial float SP { get; set; }

    [Bound]
    public partial bool IsDead { get; set; }

    [Bound]
    public partial bool IsBreak { get; set; }

    public partial int ChainSkillGear { get; set; }

    public partial IReward[]? DropRewards { get; set; }

    [Bound]
    public partial int PoisonDamage { get; set; }

    [Bound]
    public partial int RegenerationValue { get; set; }

    [Bound]
    public partial bool IsParalysis { get; set; }

    [Bound]
    public partial bool IsCurse { get; set; }

    [Bound]
    public partial bool IsBlind { get; set; }

    [Bound]
    public partial bool IsConfusion { get; set; }

    [Bound]
    public partial bool IsPoison { get; set; }

    [Bound]
    public partial bool IsSpecialSeal { get; set; }

    [Bound]
    public partial bool IsChargeSeal { get; set; }

    [Bound]
    public partial bool IsFaint { get; set; }

    [Bound]
    public partial bool IsFrozen { get; set; }

    [Bound]
    public partial bool IsCharm { get; set; }

    [Bound]
    public partial bool IsBurn { get; set; }

    public partial ISkillData? CurrentChainSkill { get; set; }

    [Bound]
    public partial bool IsChainPreAction { get; set; }

    [Bound]
    public partial bool IsChargePreAction { get; set; }

    [Bound]
    public partial bool IsSpPreAction { get; set; }

    [Bound]
    public partial bool IsExecutableSpAttack { get; set; }

    public partial string? VoiceId { get; set; }

    [Bound]
    public partial bool IsPauseMotion { get; set; }

    [Bound]
    public partial bool ClearActionQueueTrigger { get; set; }

    [Bound]
    public partial bool IsForceQuick { get; set; }

    [Bound]
    public partial bool IsSkillFlashed { get; set; }

    public partial IBuffStatus[]? BuffStatusArray { get; set; }

    [Bound]
    public partial bool IsPauseTargetLine { get; set; }

    [Bound]
    public partial bool IsPlayTutorialDeadMotion { get; set; }

    public partial float[]? ChangeStateHpRatios { get; set; }

    [Bound]
    public partial bool IsSpRegeneState { get; set; }

    public partial BattleActionState ActionState { get; set; }

    /// <summary>He waits to strike together with others, whatever he does meanwhile.</summary>
    public partial bool IsInCross { get; set; }

    /// <summary>The sum of the chain's HP changes, so never above 0.</summary>
    public partial int ChainTotalDamage { get; set; }

    /// <summary>Not for whoever came into the battle, or back, in the middle of it: nobody knows its sum here.</summary>
    public bool IsChainSeenFromStart { get; set; }

    public partial bool Aura { get; set; }

    public partial string? ThumbAssetId { get; set; }

    [Command]
    public partial void ExecuteCreatedBattleChara();

    [Command(Published = true)]
    public partial void ExecuteDeadComplete(string battleCharaId);

    public bool IsEnemyBoss() => IsEnemy && EnemyGrade is (EnemyGrade.BOSS or EnemyGrade.EXBOSS);
}
