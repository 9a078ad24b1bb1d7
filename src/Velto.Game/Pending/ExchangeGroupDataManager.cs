namespace Velto;

public partial class ExchangeGroupDataManager;
