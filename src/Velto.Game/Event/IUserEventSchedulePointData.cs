namespace Velto;

/// <summary>The player's points in an event.</summary>
public interface IUserEventSchedulePointData
{
    string EventScheduleId { get; }
    int Point { get; }
}
