namespace Velto;

/// <summary>The panels over the heads, in the labyrinth's forms.</summary>
public class LabyrinthFieldUserStatusController : FieldUserStatusController
{
    public LabyrinthFieldUserStatusController() => _statusInfo = new LabyrinthFieldStatusInfo();
}
