#nullable disable
namespace Velto;

public partial class BattleCharacter
{
    public string Id { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public int Index { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public int Level { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public int LimitBreak { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public string CharacterId { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public string Name { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Gender Gender { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Race Race { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Rarity Rarity { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public Attribute Attribute { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public ISkillData PassiveSkill { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public WeaponCategory AttackSpecialtyWeapon { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public WeaponCategory DefenseSpecialtyWeapon { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public SkillCategory SpecialtySkill { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public ISkillData SpecialAttack { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public string AssetId { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public IUserWeaponData AttackWeapon { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public IUserWeaponData DefenseWeapon { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public IUserWeaponData AccessoryWeapon { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public IUserWeaponData BioWeapon { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public ChainSkillData[] ChainSkill { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public ChargeSkillData[] ChargeSkill { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public BattleSkillFlashData SkillFlash { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public int BreakThreshold { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public JammingResist JammingResist { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public DebuffResist DebuffResist { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public int BuffClenseResist { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public int DebuffIncreaseResist { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public int CooldownIncreaseResist { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public string SkeletonType { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public string EffectWeaponAssetId { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public string AttackWeaponAssetId { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public string VoiceId { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public string ThumbAssetId { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public bool Aura { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public string EnemyAiId { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public EnemyAiMasterResponseData EnemyAi { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public int EnemyIndex { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public EnemyGrade EnemyGrade { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public EnemySize EnemySize { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public ISkillData[] EnemySkillSets { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public IReward[] DropRewards { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public float[] ChangeStateHpRatios { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public EnemyStatusChangeTriggerData[] EnemyStatusChangeTriggerDataList { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }
    public event Action OnBreaked { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }
    public event Action<int, string> OnDamaged { add => throw new NotImplementedException(); remove => throw new NotImplementedException(); }
    public void InitParam(IParameterData param, bool isFront, int initSp, double ctBackRate, int kp) => throw new NotImplementedException();
    public void InitBattleActionState() => throw new NotImplementedException();
    public BattleCharacter SetBattleUser(BattleUser battleUser) => throw new NotImplementedException();
}
