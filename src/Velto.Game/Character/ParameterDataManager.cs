using static Velto.GameState;

namespace Velto;

/// <summary>What characters, weapons and enemies can do at a level: a rate for the level, times their own gifts.</summary>
public class ParameterDataManager : AbsDataManager
{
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
        if (baseParameterId is null || Rows.BaseParameterMasterMap.GetValueOrDefault(baseParameterId) is not { } row)
            return new();
        // Beyond the last level of the table its last rate holds.
        var rate = row.parameters is { Count: > 0 } rates ? rates[Math.Clamp(level, 1, rates.Count) - 1] : 0;
        if (evolution > 0)
            rate += row.evolve_bonus;
        return new()
        {
            Hp = Words.CalcMultiRateCommonSettings(hp, rate),
            PhysicalAttack = Words.CalcMultiRateCommonSettings(physicalAttack, rate),
            PhysicalDefense = Words.CalcMultiRateCommonSettings(physicalDefense, rate),
            MagicAttack = Words.CalcMultiRateCommonSettings(magicAttack, rate),
            MagicDefense = Words.CalcMultiRateCommonSettings(magicDefense, rate),
            Critical = Words.ConvertRateCommonSettings(critical),
            Speed = speed,
        };
    }
}
