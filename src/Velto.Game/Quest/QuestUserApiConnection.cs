using static Velto.GameState;

namespace Velto;

/// <summary>Fetches the entrance to all quests, and the battles of others that need help.</summary>
public sealed class QuestUserApiConnection : UserApiConnectionBase
{
    public void ExecuteQuestShortcut(
        Action<IQuestTopData, List<IBannerData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new QuestTopRequestDto(0), new BannerListRequestDto("quest", 0)],
            () => onSuccess?.Invoke(GetQuestTopData(), GetBannerList()),
            onFail,
            onMissionComplete
        );

    public void ExecuteRecommend(
        Action<List<RecommendQuestCellData>, List<RecommendQuestCellData>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new QuestListRecommendRequestDto(0)],
            () =>
            {
                var converter = Works.UserQuestDataManager.Converter;
                onSuccess?.Invoke(
                    Cells(User.questListRecommend?.normals, converter.ConvertQuestListRecommendNormalsResponse),
                    Cells(User.questListRecommend?.events, converter.ConvertQuestListRecommendEventsResponse)
                );
            },
            onFail,
            onMissionComplete
        );

    public IQuestTopData GetQuestTopData() => new QuestTopDtoConverter().ConvertQuestTopResponse(User.questTop);

    public List<IBannerData> GetBannerList() =>
        [.. (User.bannerList?.list ?? []).Select(new BannerDtoConverter().ConvertBannerListListResponse).OfType<IBannerData>()];

    public RecommendQuestCellData? GetRecommendQuestCellData(UserQuestRescueData? questRescueData) =>
        questRescueData?.QuestData is not { } quest
            ? null
            : new()
            {
                IsConditionSatisfied =
                    Works.ConditionDataManager.CheckConditionSetSatisfied(quest.ConditionSet) && Openness.Of(quest).IsOpen,
                QuestRescueData = questRescueData,
                KeyFreeData = Works.UserQuestDataManager.GetKeyFreeData(quest),
            };

    List<RecommendQuestCellData> Cells<T>(T[]? rows, Func<T, UserQuestRescueData?> convert) =>
        [.. (rows ?? []).Select(row => GetRecommendQuestCellData(convert(row))).OfType<RecommendQuestCellData>()];
}
