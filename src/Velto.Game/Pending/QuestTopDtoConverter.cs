namespace Velto;

public partial class QuestTopDtoConverter
{
    public IQuestTopData ConvertQuestTopResponse(QuestTopResponseDto response) => throw new NotImplementedException();
}
