namespace Velto;

/// <summary>Gives everything below it the colour of the time of day, as it is outside the player's window.</summary>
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
        var time = DateUtils.ToUnixTime(DateUtils.ToDateTime(now, isLocalize: true).TimeOfDay);
        for (var period = TimePeriod.NIGHT; period > TimePeriod.MOONING; period--)
            if (time >= TIME_SEGMENTS[period])
                return period;
        return time >= TIME_SEGMENTS[TimePeriod.MOONING] ? TimePeriod.MOONING : TimePeriod.NIGHT;
    }

    public void UpdateColor()
    {
        foreach (var child in Object.AllBelow<ChangeColorInTimeChild>())
            UpdateColor(child);
    }

    public void UpdateColor(ChangeColorInTimeChild child) => child.UpdateColor(_colors[(int)_type], _type);
}
