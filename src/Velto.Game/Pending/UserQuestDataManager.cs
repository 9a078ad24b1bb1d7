namespace Velto;

public partial class UserQuestDataManager
{
    public IQuestData? GetData(string? id) => throw new NotImplementedException();
}
