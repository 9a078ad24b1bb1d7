namespace Velto;

[ApiRecord]
public sealed partial class LabyrinthUpdateSnapshotResponseDto
{
    public bool success;
}
