namespace Velto;

/// <inheritdoc cref="IHuntScheduleTermData"/>
public class HuntScheduleTermData : IHuntScheduleTermData
{
    public List<ITermData>? HuntDayOfTimeList { get; set; }
    public ITermData? HuntTerm { get; set; }

    public HuntScheduleTermData() { }

    public HuntScheduleTermData(IHuntScheduleTermData? source)
    {
        if (source is null)
            return;
        HuntDayOfTimeList = source.HuntDayOfTimeList;
        HuntTerm = source.HuntTerm;
    }
}
