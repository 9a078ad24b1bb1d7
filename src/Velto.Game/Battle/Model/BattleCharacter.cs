namespace Velto;

/// <summary>One fighter of a battle. All members of a shared battle hold the same ones and change them only through the same commands.</summary>
/// <remarks>Here: who it is and what it does. HP, KP, SP and breaks: Gauges. Strength: Parameters. Storing and restoring: Snapshot.</remarks>
public partial class BattleCharacter
{
    /// <summary>KP won back since <paramref name="kpCheckTime"/>, which moves by the time that was paid for: what is left of a point counts on.</summary>
    public delegate int RecoverKp(BattleCharacter character, ref long kpCheckTime);
    public delegate bool CheckActive(bool isFront);
    public delegate void EnemySkillReserve(ReserveEnemySkillInfo reserveEnemySkill, BattleSnapshotCharacter snapshot);

    // The modes of the game differ in these.
    public EnemySkillReserve? EnemySkillReserveDelegate;
    public RecoverKp RecoverKpDelegate = null!;
    public CheckActive IsActiveDelegate = null!;

    Dictionary<int, int> _usedSkillPatternCountDic = [];
    Dictionary<int, long> _skillPatternCoolDownEndTimeDic = [];
    long _enemyChargeSkillLimitEndTime;
    bool _isBattleStartInitialization;
    double _ctBackRate = 1;
    bool? _isEnemy;

    /// <summary>Player characters are named after their player, enemies after their place in their wave.</summary>
    public string Id { get; set; } = "";
    public int Index { get; set; }
    public string CharacterId { get; set; } = "";
    public string Name { get; set; } = "";
    public int Level { get; set; }
    public int LimitBreak { get; set; }
    public Gender Gender { get; set; }
    public Race Race { get; set; }
    public Rarity Rarity { get; set; }
    public Attribute Attribute { get; set; }
    public WeaponCategory AttackSpecialtyWeapon { get; set; }
    public WeaponCategory DefenseSpecialtyWeapon { get; set; }
    public SkillCategory SpecialtySkill { get; set; }
    public BattleUser BattleUser { get; set; } = null!;

    public ISkillData? PassiveSkill { get; set; }
    public ISkillData? SpecialAttack { get; set; }

    /// <summary>One for each gear.</summary>
    public ChainSkillData[] ChainSkill { get; set; } = [];
    public ChargeSkillData[] ChargeSkill { get; set; } = [];
    public BattleSkillFlashData? SkillFlash { get; set; }
    public IUserWeaponData? AttackWeapon { get; set; }
    public IUserWeaponData? DefenseWeapon { get; set; }
    public IUserWeaponData? AccessoryWeapon { get; set; }
    public IUserWeaponData? BioWeapon { get; set; }

    /// <summary>Below 1 it never breaks.</summary>
    public int BreakThreshold { get; set; }
    public JammingResist JammingResist { get; set; } = null!;
    public DebuffResist DebuffResist { get; set; } = null!;
    public int BuffClenseResist { get; set; }
    public int DebuffIncreaseResist { get; set; }
    public int CooldownIncreaseResist { get; set; }

    public string SkeletonType { get; set; } = "";
    public string VoiceId { get; set; } = "";
    public string AssetId { get; set; } = "";
    public string? AttackWeaponAssetId { get; set; }
    public string? EffectWeaponAssetId { get; set; }
    public string ThumbAssetId { get; set; } = "";
    public bool Aura { get; set; }

    public string? EnemyAiId { get; set; }
    public EnemyAiMasterResponseData? EnemyAi { get; set; }
    public EnemyGrade EnemyGrade { get; set; }
    public EnemySize EnemySize { get; set; }
    public int EnemyIndex { get; set; }
    public ISkillData[] EnemySkillSets { get; set; } = [];
    public IReward[] DropRewards { get; set; } = [];

    /// <summary>Below these shares of its HP it looks different.</summary>
    public float[]? ChangeStateHpRatios { get; set; }
    public EnemyStatusChangeTriggerData[]? EnemyStatusChangeTriggerDataList { get; set; }

    /// <summary>The skill that an enemy has announced.</summary>
    public ReserveEnemySkillInfo ReserveEnemySkillInfo { get; set; } = null!;

    public BattleActionState ActionState { get; set; }
    public BattleCharacter? TargettingBattleCharacter { get; private set; }
    public bool IsTargetedEnemy { get; set; }
    public bool IsFront { get; set; }

    /// <summary>How much it draws the enemies to itself.</summary>
    public int Hate { get; set; }

    /// <summary>Auto play waits for this much KP; 0 while it hasn't decided.</summary>
    public int ExecuteKp { get; set; }
    public bool InterruptAiExecute { get; set; }
    public bool IsPassiveExecute { get; private set; }
    public bool IsPassiveActiveSkillExecute { get; private set; }
    public bool IsSkillFlash { get; set; }
    public int CooldownIncreaseCount { get; set; }
    public long Sequence { get; set; }
    public long LastCrossWaitAddedTime { get; set; }

    public BattleAiType AiType { get; private set; } = BattleAiType.NONE;
    public double AiTypeAttackBonusRate { get; private set; }
    public double AiTypeDefenseBonusRate { get; private set; }
    public double CurrentAiTypeKpBonusRate { get; private set; }

    public event Action? OnBreaked;

    /// <summary>The damage, negative for healing, and whose character did it; nobody's for poison.</summary>
    public event Action<int, string?>? OnDamaged;

    /// <summary>The flag tells that the death came with a stored state.</summary>
    public event Action<BattleCharacter, bool>? OnDead;
    public event Action<BattleCharacter>? OnCanNotAct;

    public virtual IParameterData Param { get; set; } = null!;
    public virtual BattleBuff Buff { get; set; } = null!;

    /// <summary>Makes it ready to fight, at full HP. Weapons and skills must be set before, since they count.</summary>
    public void InitParam(IParameterData param, bool isFront, int initSp, double ctBackRate, int kp)
    {
        Buff = new BattleBuff(this);
        Param = new ParameterData(param) { Hp = GetMaxHp(param.Hp) };
        Hp = Param.Hp;
        _sp = initSp;
        _ctBackRate = ctBackRate;
        ReserveEnemySkillInfo = new ReserveEnemySkillInfo(this);
        IsFront = isFront;
        CooldownIncreaseCount = 0;
        _kp = kp == -1 ? VeltoConfig.INGAME_DEFAULT_KP : kp;
    }

    public BattleCharacter SetBattleUser(BattleUser battleUser)
    {
        BattleUser = battleUser;
        return this;
    }

    public void SetBattleAiType(BattleAiTypeInfo? aiTypeInfo)
    {
        if (aiTypeInfo is null)
            return;
        AiType = aiTypeInfo.aiType;
        AiTypeAttackBonusRate = aiTypeInfo.attackRate;
        AiTypeDefenseBonusRate = aiTypeInfo.defenseRate;
        CurrentAiTypeKpBonusRate = aiTypeInfo.kpRate;
    }

    /// <summary>What happens once, when the fight begins for this member.</summary>
    public void BattleStartInitialization()
    {
        if (_isBattleStartInitialization)
            return;
        foreach (var skill in ChargeSkill ?? [])
            skill?.InitCooldownGauge(IsFront, _ctBackRate, CooldownBonus);
        _sp = Math.Min(
            VeltoConfig.INGAME_MAX_SP,
            _sp
                + (int)
                    Math.Ceiling(
                        BattleUtility.PercentageToValue(
                            BattleUtility.GetWarpMaterialBonus(BattleUser, WarpMaterialEffectType.GAIN_SP),
                            VeltoConfig.INGAME_MAX_SP
                        )
                    )
        );
        Hate += (int)(GetCharacterPassiveHateUpEffect()?.TriggerTrueValue?.ValueX ?? 0);
        _kpCheckTime = BattleDateTime.GetNow();
        _isBattleStartInitialization = true;
    }

    int CooldownBonus => (int)Math.Ceiling(BattleUtility.GetWarpMaterialBonus(BattleUser, WarpMaterialEffectType.COOLDOWN_REDUCE));

    public void SetTargettingBattleCharacter(BattleCharacter? target) => TargettingBattleCharacter = target;

    public void ChangeBattleActionState(BattleActionState status) => ActionState = status;

    public void InitBattleActionState() => ActionState = BattleActionState.IDLE;

    public long NextSequence() => ++Sequence;

    public void OnCharacterDead(bool isSnapshotApply) => OnDead?.Invoke(this, isSnapshotApply);

    public void OnCanNotActCharacter() => OnCanNotAct?.Invoke(this);

    // ---- how it is

    /// <summary>Whoever waits for a continue counts as dead with all characters.</summary>
    public bool IsDead() => Hp < 1 || BattleUser.IsContinue;

    public bool IsAlive() => !IsDead();

    public bool IsCanNotAct() => IsParalysis || IsFaint || IsFrozen;

    public bool IsActive => IsActiveDelegate(IsFront);

    public virtual bool IsEnemy() => _isEnemy ??= BattleUtility.IsEnemyCharacter(Id);

    public virtual bool IsPlayer() => !IsEnemy();

    public bool IsEnemyBoss() => !IsPlayer() && EnemyGrade is EnemyGrade.BOSS or EnemyGrade.EXBOSS;

    public bool IsBlind => Has(SkillEffectType.BLIND);
    public bool IsPoison => Has(SkillEffectType.POISON);
    public bool IsParalysis => Has(SkillEffectType.PARALYSIS);
    public bool IsConfusion => Has(SkillEffectType.CONFUSION);
    public bool IsCurse => Has(SkillEffectType.CURSE);
    public bool IsSpecialSeal => Has(SkillEffectType.SPECIAL_SEAL) || Has(SkillEffectType.CHARGE_AND_SPECIAL_SEAL);
    public bool IsChargeSkillSeal => Has(SkillEffectType.CHARGE_SKILL_SEAL) || Has(SkillEffectType.CHARGE_AND_SPECIAL_SEAL);
    public bool IsCharacterSwapSeal => Has(SkillEffectType.CHARACTER_SWAP_SEAL);
    public bool IsFaint => Has(SkillEffectType.FAINT);
    public bool IsFrozen => Has(SkillEffectType.FROZEN);
    public bool IsDizzy => Has(SkillEffectType.DIZZY);
    public bool IsBurn => Has(SkillEffectType.BURN);
    public bool IsCharm => Has(SkillEffectType.CHARM);
    public bool IsDeathSentence => Has(SkillEffectType.DEATH_SENTENCE);
    public bool IsBreakIncrease => Has(SkillEffectType.BREAK_INCREASE);
    public bool IsRegeneration => Has(SkillEffectType.REGENERATION);

    bool Has(SkillEffectType effect) => Buff.IsContainEffectType(effect);

    // ---- what an enemy may do again, and when

    /// <summary>Counts and times of 0 set no limit.</summary>
    public bool IsExecuteAiSkillPattern(int patternIndex, int patternCount, int patternCooldownTime)
    {
        if (patternCount != 0 && _usedSkillPatternCountDic.GetValueOrDefault(patternIndex) >= patternCount)
            return false;
        var end = patternCooldownTime == 0 ? 0 : _skillPatternCoolDownEndTimeDic.GetValueOrDefault(patternIndex);
        return end == 0 || BattleDateTime.GetNow() >= end;
    }

    public void CountUpSkillPattern(int patternIndex)
    {
        _usedSkillPatternCountDic[patternIndex] = _usedSkillPatternCountDic.GetValueOrDefault(patternIndex) + 1;
    }

    public void UpdateSkillPatternCoolDownEndTime(int patternNum, int cooldownTime)
    {
        if (cooldownTime != 0)
            _skillPatternCoolDownEndTimeDic[patternNum] = BattleDateTime.AddSeconds(cooldownTime);
    }

    public void UseEnemyChargeSkill() =>
        _enemyChargeSkillLimitEndTime = BattleDateTime.AddMilliSeconds(VeltoConfig.INGAME_ENEMY_AI_CHARGE_SKILL_LIMIT_TIME);

    public bool IsUseEnemyChargeSkill() => BattleDateTime.GetNow() >= _enemyChargeSkillLimitEndTime;

    public void ResetEnemyChargeSkillLimitEndTime() => _enemyChargeSkillLimitEndTime = 0;

    // ---- passive skills and what is learned in battle

    public void SetExecutePassive() => IsPassiveExecute = true;

    public void SetExecutePassiveChargeSkill() => IsPassiveActiveSkillExecute = true;

    public void ResetFlagByClearWave() => IsPassiveActiveSkillExecute = false;

    /// <summary>The new skill that takes the place of the one being used; none when nothing is learned now.</summary>
    public ISkillData? GetSkillFlash(SkillType executeSkillType)
    {
        if (SkillFlash is null || IsSkillFlash || BattleUser.IsSkillFlash)
            return null;
        var battle = BattleUser.BattleParty.BattleData;
        // What the player himself has learned says nothing about the others: all members must come to the same answer.
        if (BattleUser.IsMyUser && battle.BattleMyScore?.IsSkillFlash == true)
            return null;
        return SkillFlash.IsHit(battle.CurrentWaveIndex, CharacterId, executeSkillType) ? SkillFlash.FlashSkill : null;
    }

    public void ApplyLearnSkillFlash()
    {
        IsSkillFlash = true;
        BattleUser.ApplyLearnSkillFlash();
    }
}
