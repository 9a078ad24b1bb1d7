namespace Velto;

public partial class MapWorldDataManager;
