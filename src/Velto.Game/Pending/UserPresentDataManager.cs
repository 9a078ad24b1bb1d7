namespace Velto;

public partial class UserPresentDataManager;
