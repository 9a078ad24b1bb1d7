namespace Velto;

[ApiRecord]
public sealed partial class BattleUpdateSnapshotResponseDto
{
    public bool success;
}
