namespace Velto;

public partial class UserEventAchievementDataManager;
