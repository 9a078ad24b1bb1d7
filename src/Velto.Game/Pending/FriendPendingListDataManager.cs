namespace Velto;

public partial class FriendPendingListDataManager;
