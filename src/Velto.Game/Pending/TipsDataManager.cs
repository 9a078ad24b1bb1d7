namespace Velto;

public partial class TipsDataManager;
