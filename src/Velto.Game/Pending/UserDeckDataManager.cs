namespace Velto;

public partial class UserDeckDataManager
{
    public string GetDeckIdByIndex(int index) => throw new NotImplementedException();
}
