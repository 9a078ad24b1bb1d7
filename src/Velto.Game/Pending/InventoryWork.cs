namespace Velto;

public partial class InventoryWork : BaseWork;
