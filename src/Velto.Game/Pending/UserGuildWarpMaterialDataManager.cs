namespace Velto;

public partial class UserGuildWarpMaterialDataManager
{
    public List<IUserGuildWarpMaterialData> GetAllDataList() => throw new NotImplementedException();
}
