namespace Velto;

public partial class UserConsumptionDataManager;
