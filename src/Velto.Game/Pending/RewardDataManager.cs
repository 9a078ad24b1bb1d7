namespace Velto;

public partial class RewardDataManager;
