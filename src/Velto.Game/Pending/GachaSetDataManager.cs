namespace Velto;

public partial class GachaSetDataManager;
