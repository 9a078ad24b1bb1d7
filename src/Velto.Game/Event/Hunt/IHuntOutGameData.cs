namespace Velto;

/// <summary>When hunts are held.</summary>
public interface IHuntOutGameData
{
    string HuntScheduleId { get; }
    int DailyCountLimit { get; }
    List<IHuntScheduleTermData> Schedules { get; }
}
