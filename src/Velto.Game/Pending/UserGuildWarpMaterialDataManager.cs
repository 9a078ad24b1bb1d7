namespace Velto;

public partial class UserGuildWarpMaterialDataManager;
