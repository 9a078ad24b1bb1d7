namespace Velto;

/// <inheritdoc cref="IUserEventSchedulePointData"/>
public class UserEventSchedulePointData : IUserEventSchedulePointData
{
    public string EventScheduleId { get; set; } = "";
    public int Point { get; set; }
}
