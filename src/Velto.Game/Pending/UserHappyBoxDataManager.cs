namespace Velto;

public partial class UserHappyBoxDataManager
{
    public IUserHappyBoxData? GetData(string? id) => throw new NotImplementedException();
}
