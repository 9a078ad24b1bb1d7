namespace Velto;

public partial class UserItemDataManager;
