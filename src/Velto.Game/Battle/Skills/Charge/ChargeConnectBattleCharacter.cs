/*
 * Presents the characters in BattleUser.BattleCharacters as a single attacker by overriding what a
 * BattleCharacter reports about itself. Whole-number values go through Average, while critical
 * values are summed and scaled without rounding. CriticalRate, Speed and Param are worked out on
 * first reading and then kept, whereas Kp, Sp, the powers and Buff are worked out anew each time.
 * An instance therefore shows a mixture of early and current values if the characters change
 * during its life.
 */
namespace Velto;

/// <summary>Stands for all characters of a player when their charge skills strike as one: the average of four.</summary>
public class ChargeConnectBattleCharacter : BattleCharacter
{
    /// <summary>
    /// The divisor is fixed and does not follow the number of characters in the list, so a missing
    /// character counts as 0.
    /// </summary>
    const float SHARE = 1f / VeltoConfig.INGAME_USER_COUNT;

    IParameterData? _mergedParam;
    double? _criticalRate;
    int? _speed;

    int Average(Func<BattleCharacter, int> read)
    {
        var sum = 0;
        foreach (var character in BattleUser.BattleCharacters)
            sum += read(character);
        // Rounds up: with a share of 0.25, a sum of 401 gives 100.25 and so 101.
        return (int)MathF.Ceiling(sum * SHARE);
    }

    public override int Kp => Math.Clamp(Average(static character => character.Kp), 0, VeltoConfig.INGAME_MAX_KP);
    public override int Sp => Math.Clamp(Average(static character => character.Sp), 0, VeltoConfig.INGAME_MAX_SP);
    public override double CriticalRate =>
        _criticalRate ??= BattleUser.BattleCharacters.Sum(static character => character.CriticalRate) * SHARE;
    public override int Speed => _speed ??= Average(static character => character.Speed);
    public override IParameterData Param
    {
        get => _mergedParam ??= GetMergedParam();
        set => base.Param = value;
    }
    public override BattleBuff Buff
    {
        // Joins the buffs into a new BattleBuff on each reading, so a change made to the returned
        // object is gone at the next one. Keep the result in a variable when several values are
        // needed.
        get => GetMargeBattleBuffs();
        set => base.Buff = value;
    }

    /// <summary>
    /// The baseHp passed in plays no part; the maximum is the average of the characters' own
    /// Param.Hp.
    /// </summary>
    public override int GetMaxHp(int baseHp) => Average(static character => character.Param.Hp);

    public override int GetPhysicalAttackPower() => Average(static character => character.GetPhysicalAttackPower());

    public override int GetMagicAttackPower() => Average(static character => character.GetMagicAttackPower());

    public override int GetPhysicalDefensePower() => Average(static character => character.GetPhysicalDefensePower());

    public override int GetMagicDefensePower() => Average(static character => character.GetMagicDefensePower());

    public override bool IsEnemy() => false;

    public override bool IsPlayer() => true;

    public BattleBuff GetMargeBattleBuffs()
    {
        var joined = new BattleBuff(this);
        foreach (var character in BattleUser.BattleCharacters)
            joined.MargeBattleBuff(character.Buff);
        return joined;
    }

    public IParameterData GetMergedParam() =>
        new ParameterData
        {
            Critical = BattleUser.BattleCharacters.Sum(static character => character.Param.Critical) * SHARE,
            Hp = Average(static character => character.Param.Hp),
            MagicAttack = Average(static character => character.Param.MagicAttack),
            MagicDefense = Average(static character => character.Param.MagicDefense),
            PhysicalAttack = Average(static character => character.Param.PhysicalAttack),
            PhysicalDefense = Average(static character => character.Param.PhysicalDefense),
            Speed = Average(static character => character.Param.Speed),
        };
}
