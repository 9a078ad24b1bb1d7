namespace Velto;

public partial class UserPointDataManager
{
    public int GetCurrentGold() => throw new NotImplementedException();
    public int GetCurrentRank() => throw new NotImplementedException();
}
