namespace Velto;

public partial class FriendListDataManager;
