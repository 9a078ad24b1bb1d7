namespace Velto;

public partial class GachaDataManager;
