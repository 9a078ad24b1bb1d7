namespace Velto;

public partial class UserProfileDataManager
{
    public string GetMyUserId() => throw new NotImplementedException();
    public string GetMyName() => throw new NotImplementedException();
}
