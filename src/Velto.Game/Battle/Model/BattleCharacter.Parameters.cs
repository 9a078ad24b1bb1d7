namespace Velto;

public partial class BattleCharacter
{
    double? _criticalRate;
    int? _speed;

    // Read in the first moment and kept for the battle.
    public virtual double CriticalRate => _criticalRate ??= GetCriticalRate();
    public virtual int Speed => _speed ??= GetSpeed();

    /// <summary>With all that weapons and passive skills add.</summary>
    public virtual int GetMaxHp(int baseHp)
    {
        baseHp += WeaponHp(AttackWeapon) + WeaponHp(DefenseWeapon) + WeaponHp(AccessoryWeapon) + WeaponHp(BioWeapon);
        return (int)Math.Ceiling(baseHp * (GetWeaponParamaterPassiveRate() + 1));
    }

    int WeaponHp(IUserWeaponData? weapon)
    {
        if (weapon is null)
            return 0;
        var hp = weapon.Param?.Hp ?? 0;
        if (weapon.Category == AttackSpecialtyWeapon || weapon.Category == DefenseSpecialtyWeapon)
            hp = WithSpecialty(hp);
        var rate = 0.0;
        if (GameState.Utility.IsExecuteWeaponPassiveSkill(weapon.PassiveSkill, PassiveSkill, weapon.Attribute, Attribute))
            rate += First(weapon.PassiveSkill, SkillEffectType.HP_UP)?.TriggerTrueValue?.ValueX ?? 0;
        if (weapon.Position is >= WeaponPosition.ATTACK and <= WeaponPosition.BIO and var position)
            rate += First(PassiveSkill, ParameterUp(position))?.TriggerTrueValue?.ValueX ?? 0;
        return (int)Math.Ceiling(hp * (rate + 1));
    }

    static SkillEffectType ParameterUp(WeaponPosition position) =>
        position switch
        {
            WeaponPosition.ATTACK => SkillEffectType.ATTACK_WEAPON_PARAMETER_UP,
            WeaponPosition.DEFENSE => SkillEffectType.DEFENSE_WEAPON_PARAMETER_UP,
            WeaponPosition.ACCESSORY => SkillEffectType.ACCESSORY_WEAPON_PARAMETER_UP,
            _ => SkillEffectType.BIO_WEAPON_PARAMETER_UP,
        };

    static int WithSpecialty(int value) => (int)Math.Ceiling(value * (VeltoConfig.SPECIALTY_WEAPON_RATE + 1));

    static ISkillEffectData? First(ISkillData? skill, SkillEffectType type)
    {
        foreach (var effect in skill?.SkillEffects ?? [])
            if (effect.Effect == type)
                return effect;
        return null;
    }

    /// <summary>Of a passive skill that rewards certain weapons, or none at all.</summary>
    public double GetWeaponParamaterPassiveRate()
    {
        if (First(PassiveSkill, SkillEffectType.WEAPON_PARAMETER_UP) is not { } effect)
            return 0;
        if (AttackWeapon is null && DefenseWeapon is null && AccessoryWeapon is null && BioWeapon is null)
            return effect.TriggerFalseValue?.ValueY ?? 0;
        var count = 0;
        foreach (var id in effect.Ids ?? [])
            if (
                id == AttackWeapon?.WeaponId
                || id == DefenseWeapon?.WeaponId
                || id == AccessoryWeapon?.WeaponId
                || id == BioWeapon?.WeaponId
            )
                count++;
        return count * (effect.TriggerTrueValue?.ValueX ?? 0);
    }

    /// <summary>A passive skill that draws the enemies to the fighter, and hardens him for it.</summary>
    public virtual ISkillEffectData? GetCharacterPassiveHateUpEffect() => First(PassiveSkill, SkillEffectType.HATE_UP);

    public int GetPurePhysicalAttackPower() => PurePower(static param => param.PhysicalAttack);

    public int GetPureMagicAttackPower() => PurePower(static param => param.MagicAttack);

    public int GetPurePhysicalDefensePower() => WithHate(PurePower(static param => param.PhysicalDefense));

    public int GetPureMagicDefensePower() => WithHate(PurePower(static param => param.MagicDefense));

    public virtual int GetPhysicalAttackPower() =>
        (int)Math.Ceiling(GetPurePhysicalAttackPower() * Change(static data => data.physicalAttackRate));

    public virtual int GetMagicAttackPower() => (int)Math.Ceiling(GetPureMagicAttackPower() * Change(static data => data.magicAttackRate));

    public virtual int GetPhysicalDefensePower() =>
        (int)Math.Ceiling(GetPurePhysicalDefensePower() * Change(static data => data.physicalDefenseRate));

    public virtual int GetMagicDefensePower() =>
        (int)Math.Ceiling(GetPureMagicDefensePower() * Change(static data => data.magicDefenseRate));

    public double GetCriticalRate() =>
        (
            Param.Critical
            + (AttackWeapon?.Param?.Critical ?? 0)
            + (DefenseWeapon?.Param?.Critical ?? 0)
            + (AccessoryWeapon?.Param?.Critical ?? 0)
            + (BioWeapon?.Param?.Critical ?? 0)
        ) * Change(static data => data.criticalRate);

    public int GetSpeed() =>
        (int)
            Math.Ceiling(
                (
                    Param.Speed
                    + (AttackWeapon?.Param?.Speed ?? 0)
                    + (DefenseWeapon?.Param?.Speed ?? 0)
                    + (AccessoryWeapon?.Param?.Speed ?? 0)
                    + (BioWeapon?.Param?.Speed ?? 0)
                ) * Change(static data => data.speedRate)
            );

    int PurePower(Func<IParameterData, int> read)
    {
        var power =
            read(Param)
            + Weapon(AttackWeapon, AttackSpecialtyWeapon, SkillEffectType.ATTACK_WEAPON_PARAMETER_UP)
            + Weapon(AccessoryWeapon, DefenseSpecialtyWeapon, SkillEffectType.ACCESSORY_WEAPON_PARAMETER_UP)
            + Weapon(DefenseWeapon, DefenseSpecialtyWeapon, SkillEffectType.DEFENSE_WEAPON_PARAMETER_UP)
            + Weapon(BioWeapon, DefenseSpecialtyWeapon, SkillEffectType.BIO_WEAPON_PARAMETER_UP);
        return power + (int)Math.Ceiling(power * GetWeaponParamaterPassiveRate());

        int Weapon(IUserWeaponData? weapon, WeaponCategory specialty, SkillEffectType up)
        {
            if (weapon?.Param is not { } param)
                return 0;
            var value = weapon.Category == specialty ? WithSpecialty(read(param)) : read(param);
            return (int)Math.Ceiling(value * (Buff.GetCharacterPassiveBuffValue(up) + 1));
        }
    }

    int WithHate(int defense) => defense + (int)Math.Ceiling(defense * (GetCharacterPassiveHateUpEffect()?.TriggerTrueValue?.ValueY ?? 0));

    /// <summary>What the changes that hold now make of an enemy.</summary>
    double Change(Func<EnemyStatusChangeData, double> rate)
    {
        var factor = 1.0;
        if (EnemyStatusChangeTriggerDataList is not { Length: > 0 } || !IsEnemy())
            return factor;
        foreach (var change in EnemyStatusChangeTriggerDataList)
            if (BattleUtility.GetEnemyStatusChangeTriggerResult(this, change.triggers).TriggerResult)
                factor *= rate(change.data);
        return factor;
    }
}
