namespace Velto;

[ApiRecord]
public sealed partial class LabyrinthGetSnapshotResponseDto
{
    public byte[] data;
    public int size;
}
