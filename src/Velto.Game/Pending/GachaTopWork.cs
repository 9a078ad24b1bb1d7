namespace Velto;

public partial class GachaTopWork : BaseWork
{
    public int GetNumAvailableTickets() => throw new NotImplementedException();
}
