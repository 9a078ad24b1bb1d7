namespace Velto;

public partial class HuntOutGameDataManager;
