namespace Velto;

[ApiRecord]
public sealed partial class BattleGetHostResponseDto
{
    public string host_id;
}
