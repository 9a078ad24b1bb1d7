namespace Velto;

public partial class EventGachaPrizeDataManager;
