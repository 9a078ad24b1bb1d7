/*
 * Works out battle values at a level. GetConvertFloatParameter finds the row of base parameters,
 * picks the rate for the level and applies it to the given values; GetParameter calls it and cuts
 * the results to whole numbers. A caller that has another factor to apply, such as
 * UserCharacterDataManager, takes the float form.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>What characters, weapons and enemies can do at a level: a rate for the level, times their own gifts.</summary>
public class ParameterDataManager : AbsDataManager
{
    public WorkUtility Utility => Works.WorkUtility;

    public ParameterData GetParameter(
        string? baseParameterId,
        int level,
        int hp,
        int physicalAttack,
        int physicalDefense,
        int magicAttack,
        int magicDefense,
        int speed,
        int critical,
        int evolution
    )
    {
        var param = GetConvertFloatParameter(
            baseParameterId,
            level,
            hp,
            physicalAttack,
            physicalDefense,
            magicAttack,
            magicDefense,
            speed,
            critical,
            evolution
        );
        // The casts cut towards zero, so 123.9 becomes 123; Critical stays a fraction.
        return new()
        {
            Hp = (int)param.Hp,
            PhysicalAttack = (int)param.PhysicalAttack,
            PhysicalDefense = (int)param.PhysicalDefense,
            MagicAttack = (int)param.MagicAttack,
            MagicDefense = (int)param.MagicDefense,
            Critical = param.Critical,
            Speed = (int)param.Speed,
        };
    }

    /// <summary>
    /// Levels count from 1 and the rates from index 0: with 80 rates, level 1 reads index 0, level
    /// 95 is held at 80 and reads index 79. An empty list gives rate 0.
    /// </summary>
    public ParameterFloatData GetConvertFloatParameter(
        string? baseParameterId,
        int level,
        int hp,
        int physicalAttack,
        int physicalDefense,
        int magicAttack,
        int magicDefense,
        int speed,
        int critical,
        int evolution
    )
    {
        // A null or unknown id gives zeros throughout, Speed and Critical included, and not null.
        if (baseParameterId is null || Rows.BaseParameterMasterMap.GetValueOrDefault(baseParameterId) is not { } row)
            return new();
        // Beyond the last level of the table its last rate holds.
        var rate = row.parameters is { Count: > 0 } rates ? rates[Math.Clamp(level, 1, rates.Count) - 1] : 0;
        // Added once to the rate itself, however high evolution is: rate 150 and bonus 20 make 170
        // for evolution 1 and 3 alike. Speed and Critical don't use the rate.
        if (evolution > 0)
            rate += row.evolve_bonus;
        return new()
        {
            Hp = Utility.CalcMultiRateCommonSettings(hp, rate),
            PhysicalAttack = Utility.CalcMultiRateCommonSettings(physicalAttack, rate),
            PhysicalDefense = Utility.CalcMultiRateCommonSettings(physicalDefense, rate),
            MagicAttack = Utility.CalcMultiRateCommonSettings(magicAttack, rate),
            MagicDefense = Utility.CalcMultiRateCommonSettings(magicDefense, rate),
            Critical = Utility.ConvertRateCommonSettings(critical),
            Speed = speed,
        };
    }
}
