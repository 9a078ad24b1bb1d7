using System.Reflection;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>In a hunt some help earns its rate at once, whatever its strength. Written without a % that would be a point or two.</summary>
sealed class HelpEarnsPoints : ICheck
{
    const int LeastPoints = 10;
    static readonly string[] AtOnce = ["revive", "cleanse", "debuff_cleanse", "buff_cleanse", "gain_sp", "debuff_increase"];

    public IEnumerable<Finding> Run(GameData data)
    {
        var unit = data.Master.common_setting.data.common.double_to_int_rate;
        foreach (var rates in data.All<HuntScoreRateMasterResponseData>())
        foreach (var field in AtOnce.Select(static name => typeof(HuntScoreRateMasterResponseData).GetField(name)!))
            if ((int)field.GetValue(rates)! is > 0 and var rate && rate < LeastPoints * unit)
                yield return new(
                    data.PlaceOf("hunt_score_rate", rates.hunt_score_rate_id),
                    $"{field.Name} earns {(double)rate / unit:0.#} points; at least {LeastPoints} are {LeastPoints * 100}%"
                );
    }
}
