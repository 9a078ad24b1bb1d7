/*
 * Keeps one number per kind of weakening, plus a baseline that is held apart from them. The
 * numbers are plain sums without a lower or upper bound, so code that reads them has to do its own
 * limiting.
 */
namespace Velto;

/// <summary>How well a fighter resists being weakened, in points of 100.</summary>
public class DebuffResist(
    int baseline,
    int physicalAttackDown,
    int magicAttackDown,
    int physicalDefenseDown,
    int magicDefenseDown,
    int speedDown,
    int parameterDown,
    int jammingResistDown,
    int specialDelay,
    int scoreBonusUp,
    int debuffResistDown
)
{
    /// <summary>Counts against every weakening.</summary>
    public int Baseline { get; set; } = baseline;
    public int PhysicalAttackDown { get; set; } = physicalAttackDown;
    public int MagicAttackDown { get; set; } = magicAttackDown;
    public int PhysicalDefenseDown { get; set; } = physicalDefenseDown;
    public int MagicDefenseDown { get; set; } = magicDefenseDown;
    public int SpeedDown { get; set; } = speedDown;
    public int ParameterDown { get; set; } = parameterDown;
    public int JammingResistDown { get; set; } = jammingResistDown;
    public int SpecialDelay { get; set; } = specialDelay;
    public int ScoreBonusUp { get; set; } = scoreBonusUp;
    public int DebuffResistDown { get; set; } = debuffResistDown;

    /// <summary>
    /// Builds a new object on each call, because the properties can be changed and a shared empty
    /// set would carry one fighter's additions over to another.
    /// </summary>
    public static DebuffResist EmptySet() => new(0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0);

    public void AddBaseline(int val) => Baseline += val;
}
