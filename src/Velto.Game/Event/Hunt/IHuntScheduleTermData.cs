namespace Velto;

/// <summary>Days on which hunts are held, and the hours of each day.</summary>
public interface IHuntScheduleTermData
{
    List<ITermData>? HuntDayOfTimeList { get; }
    ITermData? HuntTerm { get; }
}
