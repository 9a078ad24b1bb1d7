namespace Velto;

[ApiRecord]
public sealed partial class LabyrinthRetireResponseDto
{
    public bool success;
    public string event_schedule_id;
}
