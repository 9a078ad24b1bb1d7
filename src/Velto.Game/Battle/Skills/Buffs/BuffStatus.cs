/*
 * Holds the state of one buff, debuff or ailment and derives two figures for its icon. EffectLevel
 * takes Strength, which brings unlike values to a common scale, and multiplies it by one factor
 * for buffs and another for debuffs. BlinkWaitMilliSec counts back from EndTime, the same value
 * that LengthenBuffTime moves. Times are in units of 100 nanoseconds, hence the division by 10,000
 * to get milliseconds, and an EndTime of 0 stands for no end.
 */
namespace Velto;

/// <inheritdoc cref="IBuffStatus"/>
public class BuffStatus : IBuffStatus
{
    public string? Id { get; set; }
    public SkillEffectType Effect { get; set; }
    public BuffType Type { get; set; }
    public double ValueX { get; set; }
    public double ValueY { get; set; }
    public int IntValueX { get; set; }
    public int IntValueY { get; set; }
    public long StartTime { get; set; }
    public long EndTime { get; set; }
    public bool Once { get; set; }
    public long StopTime { get; set; }
    public int Duration { get; set; }
    public double BaseValueX { get; set; }
    public double BaseValueY { get; set; }
    public int BaseIntValueX { get; set; }
    public int BaseIntValueY { get; set; }

    public BuffStatus() { }

    /// <summary>
    /// Copies the stored properties one by one, so a property added to the class must be added here
    /// too, or copies silently keep its default. EffectLevel and BlinkWaitMilliSec are computed on
    /// reading and need no copy.
    /// </summary>
    public BuffStatus(IBuffStatus? source)
    {
        // A null source leaves the defaults, among them the EndTime of 0 that LengthenBuffTime
        // treats as endless.
        if (source is null)
            return;
        Id = source.Id;
        Effect = source.Effect;
        Type = source.Type;
        ValueX = source.ValueX;
        ValueY = source.ValueY;
        IntValueX = source.IntValueX;
        IntValueY = source.IntValueY;
        StartTime = source.StartTime;
        EndTime = source.EndTime;
        Once = source.Once;
        StopTime = source.StopTime;
        Duration = source.Duration;
        BaseValueX = source.BaseValueX;
        BaseValueY = source.BaseValueY;
        BaseIntValueX = source.BaseIntValueX;
        BaseIntValueY = source.BaseIntValueY;
    }

    /// <summary>The number on its icon; effects without strengths have 0.</summary>
    public int EffectLevel =>
        Effect switch
        {
            >= SkillEffectType.REFLECT_DAMAGE and <= SkillEffectType.WIND_ABSORPTION_DAMAGE => 0,
            >= SkillEffectType.PHYSICAL_ATTACK_UP and < SkillEffectType.HEAL => (int)
                Math.Ceiling(Strength * VeltoConfig.INGAME_BUFF_EFFECT_VALUE_FACTOR),
            >= SkillEffectType.PHYSICAL_ATTACK_DOWN and < SkillEffectType.PHYSICAL_ATTACK_UP => (int)
                Math.Ceiling(Strength * VeltoConfig.INGAME_DEBUFF_EFFECT_VALUE_FACTOR),
            _ => 0,
        };

    /// <summary>
    /// Speed and resistance effects store points, so they are divided by their maximum; the other
    /// effects use ValueX as it is. Resistances sit in IntValueX, and the cast to double keeps the
    /// fraction that a division of two ints would drop.
    /// </summary>
    double Strength =>
        Effect switch
        {
            SkillEffectType.SPEED_DOWN or SkillEffectType.SPEED_UP => ValueX / VeltoConfig.INGAME_MAX_SPEED_VALUE,
            SkillEffectType.JAMMING_RESIST_DOWN
            or SkillEffectType.DEBUFF_RESIST_DOWN
            or SkillEffectType.JAMMING_RESIST_UP
            or SkillEffectType.DEBUFF_RESIST_UP
            or >= SkillEffectType.BLIND_RESIST_UP
            and <= SkillEffectType.CHARGE_AND_SPECIAL_SEAL_RESIST_UP => IntValueX / (double)VeltoConfig.INGAME_MAX_RESIST_VALUE,
            _ => ValueX,
        };

    /// <summary>How long until its icon begins to blink.</summary>
    public int BlinkWaitMilliSec =>
        (int)
            Math.Max(
                0,
                Math.Ceiling((BattleDateTime.AddSeconds(EndTime, -VeltoConfig.INGAME_BUFF_BLINK_SEC) - BattleDateTime.GetNow()) / 10000.0)
            );

    /// <summary>What lasts without end stays so.</summary>
    public void LengthenBuffTime(int lengthenTime)
    {
        if (EndTime != 0)
            EndTime = BattleDateTime.AddSeconds(EndTime, lengthenTime);
    }
}
