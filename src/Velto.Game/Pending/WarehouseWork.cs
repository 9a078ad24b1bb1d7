namespace Velto;

public partial class WarehouseWork : BaseWork;
