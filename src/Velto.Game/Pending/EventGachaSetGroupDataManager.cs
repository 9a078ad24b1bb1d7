namespace Velto;

public partial class EventGachaSetGroupDataManager;
