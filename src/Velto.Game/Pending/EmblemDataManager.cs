namespace Velto;

public partial class EmblemDataManager;
