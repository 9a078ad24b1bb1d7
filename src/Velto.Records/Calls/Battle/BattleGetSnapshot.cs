namespace Velto;

[ApiRecord]
public sealed partial class BattleGetSnapshotResponseDto
{
    public byte[] data;
    public int size;
}
