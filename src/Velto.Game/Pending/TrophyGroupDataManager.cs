namespace Velto;

public partial class TrophyGroupDataManager;
