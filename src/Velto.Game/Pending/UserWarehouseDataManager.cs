namespace Velto;

public partial class UserWarehouseDataManager;
