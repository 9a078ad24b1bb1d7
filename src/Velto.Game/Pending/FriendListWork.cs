namespace Velto;

public partial class FriendListWork : BaseWork;
