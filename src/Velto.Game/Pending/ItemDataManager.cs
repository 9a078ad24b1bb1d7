namespace Velto;

public partial class ItemDataManager;
