namespace Velto;

/// <summary>Told which event was tapped.</summary>
public interface IEventCellDelegate
{
    void OnTapCell(IEventScheduleData eventSchedule);
}
