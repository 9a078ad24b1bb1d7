namespace Velto;

public partial class NpcDataManager;
