namespace Velto;

public partial class EventScheduleDataManager;
