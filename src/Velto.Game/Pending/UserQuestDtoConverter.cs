namespace Velto;

public partial class UserQuestDtoConverter
{
    public UserQuestRescueData? ConvertQuestListRecommendNormalsResponse(QuestListRecommendNormalsResponseData response) => throw new NotImplementedException();
    public UserQuestRescueData? ConvertQuestListRecommendEventsResponse(QuestListRecommendEventsResponseData response) => throw new NotImplementedException();
    public UserQuestRescueData? ConvertBattleGetOverviewResponseDto(BattleGetOverviewResponseDto response, BattleJoinType joinType) => throw new NotImplementedException();
}
