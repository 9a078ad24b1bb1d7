namespace Velto;

public partial class GachaWork : BaseWork
{
    public GachaLocalData GetGachaLocalDataOrDefault() => VeltoUserDataStorageUtility.GetStorage<GachaLocalData>(VeltoUserDataStorageKey.GACHA) ?? new();
    public void SaveGachaSpecialTicketData(int numSpecialTickets, bool isActiveFooterNoti) => throw new NotImplementedException();
}
