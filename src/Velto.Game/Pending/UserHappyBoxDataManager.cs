namespace Velto;

public partial class UserHappyBoxDataManager;
