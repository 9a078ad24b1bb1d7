namespace Velto;

public partial class UserHuntOutGameDataManager;
