namespace Velto;

public partial class UserGachaDataManager;
