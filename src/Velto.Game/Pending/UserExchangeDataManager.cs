namespace Velto;

public partial class UserExchangeDataManager;
