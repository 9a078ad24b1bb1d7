namespace Velto;

public partial class UserCharacterDataManager;
