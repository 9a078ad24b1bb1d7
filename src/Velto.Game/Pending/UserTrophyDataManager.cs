namespace Velto;

public partial class UserTrophyDataManager;
