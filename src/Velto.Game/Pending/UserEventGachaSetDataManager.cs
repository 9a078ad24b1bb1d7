namespace Velto;

public partial class UserEventGachaSetDataManager;
