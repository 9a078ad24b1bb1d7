namespace Velto;

public partial class EventGachaSetDataManager;
