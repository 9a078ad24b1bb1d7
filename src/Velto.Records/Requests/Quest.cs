namespace Velto;

public sealed class QuestListRecommendRequestDto(int sequence) : UserDataRequestDto("quest.listRecommend", [], sequence);

public sealed class QuestTopRequestDto(int sequence) : UserDataRequestDto("quest.top", [], sequence);
