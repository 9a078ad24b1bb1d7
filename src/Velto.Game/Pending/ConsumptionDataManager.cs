namespace Velto;

public partial class ConsumptionDataManager;
