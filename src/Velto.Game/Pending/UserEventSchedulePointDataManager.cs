namespace Velto;

public partial class UserEventSchedulePointDataManager;
