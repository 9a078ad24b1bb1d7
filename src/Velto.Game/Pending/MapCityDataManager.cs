namespace Velto;

public partial class MapCityDataManager;
