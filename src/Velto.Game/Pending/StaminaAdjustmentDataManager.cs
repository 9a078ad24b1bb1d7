namespace Velto;

public partial class StaminaAdjustmentDataManager;
