#nullable disable
namespace Velto;

public partial class OpenAndJoinOrCreateRoomResult
{
    public bool IsError => throw new NotImplementedException();
}
