namespace Velto;

/// <summary>Collects lap times by tag, for a developer who wants to know where the time goes.</summary>
[Spare]
public sealed class MeasureTimeManager : Singleton<MeasureTimeManager>
{
    readonly record struct MeasureData(float lapSec, string description);

    readonly OrderedDictionary<string, List<MeasureData>> _measureDic = [];
    readonly Dictionary<string, ExStopWatch> _stopWatchDic = [];

    public void StartMeasure(string tag) => _stopWatchDic[tag] = new();

    public void Lap(string tag, string description)
    {
        var watch = _stopWatchDic[tag];
        _measureDic.TryAdd(tag, []);
        _measureDic[tag].Add(new(watch.Lap(), description));
        watch.Reset();
    }

    public string PrintLog() =>
        string.Concat(
            _measureDic.Select(static laps => $"【TAG】{laps.Key}\n" + string.Concat(laps.Value.Select(static lap => $"{lap.lapSec}\n")))
        );

    /// <summary>Whoever measures prints it where he looks.</summary>
    public void OutputLog() { }

    public void Reset()
    {
        _measureDic.Clear();
        _stopWatchDic.Clear();
    }
}
