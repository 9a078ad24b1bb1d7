namespace Velto;

public partial class UserQuestDataManager
{
    public UserQuestDtoConverter Converter => throw new NotImplementedException();
    public IQuestData? GetData(string? id) => throw new NotImplementedException();
    public QuestKeyFreeData? GetKeyFreeData(IQuestData? questData) => throw new NotImplementedException();
}
