namespace Velto;

public partial class UserShopDataManager;
