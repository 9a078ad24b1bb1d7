namespace Velto;

public partial class UserGachaDataManager
{
    public IUserGachaData? GetData(string? id) => throw new NotImplementedException();
}
