namespace Velto;

/// <summary>Gives everything below it the colour of the time of day, as it is in Japan.</summary>
public class ChangeColorInTime : Component
{
    const long Hour = 3_600_000;

    /// <summary>When each begins, in milliseconds after midnight.</summary>
    public static readonly IReadOnlyDictionary<TimePeriod, long> TIME_SEGMENTS = new Dictionary<TimePeriod, long>
    {
        [TimePeriod.MOONING] = 4 * Hour,
        [TimePeriod.DAYTIME] = 10 * Hour,
        [TimePeriod.EARLY_EVENING] = 16 * Hour,
        [TimePeriod.NIGHT] = 20 * Hour,
    };

    readonly Color[] _colors = [Color.Bytes(255, 233, 210), Color.White, Color.Bytes(255, 199, 154), Color.Bytes(143, 164, 224)];
    TimePeriod _type;

    public TimePeriod Type
    {
        get => _type;
        set
        {
            _type = value;
            UpdateColor();
        }
    }

    protected override void OnWake() => Type = PeriodAt(DateUtils.Now());

    internal static TimePeriod PeriodAt(long now)
    {
        for (var period = TimePeriod.MOONING; period < TimePeriod.NIGHT; period++)
            if (DateUtils.WithInDayOfTime(now, TIME_SEGMENTS[period], TIME_SEGMENTS[period + 1]))
                return period;
        return TimePeriod.NIGHT;
    }

    public void UpdateColor()
    {
        foreach (var child in Object.AllBelow<ChangeColorInTimeChild>())
            child.UpdateColor(_colors[(int)_type], _type);
    }
}
