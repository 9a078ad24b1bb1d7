namespace Velto;

public partial class MapRegionDataManager;
