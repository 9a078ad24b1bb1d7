namespace Velto;

/// <inheritdoc cref="IHuntOutGameData"/>
public class HuntOutGameData : IHuntOutGameData
{
    public string HuntScheduleId { get; set; } = "";
    public int DailyCountLimit { get; set; }
    public List<IHuntScheduleTermData> Schedules { get; set; } = [];

    public HuntOutGameData() { }

    public HuntOutGameData(IHuntOutGameData? source)
    {
        if (source is null)
            return;
        HuntScheduleId = source.HuntScheduleId;
        DailyCountLimit = source.DailyCountLimit;
        Schedules = source.Schedules;
    }
}
