namespace Velto;

public partial class UserDeckDataManager;
