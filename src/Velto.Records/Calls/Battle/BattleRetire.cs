namespace Velto;

[ApiRecord]
public sealed partial class BattleRetireResponseDto
{
    public bool success;
    public string event_schedule_id;
}
