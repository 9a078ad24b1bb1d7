namespace Velto;

public partial class UserGuildDataManager;
