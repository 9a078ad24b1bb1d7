namespace Velto;

public partial class ShopDataManager;
