namespace Velto;

public partial class FriendUnapprovedListDataManager;
