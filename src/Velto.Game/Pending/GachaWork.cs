namespace Velto;

public partial class GachaWork : BaseWork
{
    public GachaLocalData GetGachaLocalDataOrDefault() => throw new NotImplementedException();
    public void SaveGachaSpecialTicketData(int numSpecialTickets, bool isActiveFooterNoti) => throw new NotImplementedException();
}
