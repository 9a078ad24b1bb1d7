namespace Velto;

public partial class MapDataManager;
