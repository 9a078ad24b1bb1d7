namespace Velto;

public partial class UserStoneDataManager;
