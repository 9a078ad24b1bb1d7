namespace Velto;

public partial class UserQuestDataManager
{
    public IQuestData? GetQuestData(string questId) => throw new NotImplementedException();
}
