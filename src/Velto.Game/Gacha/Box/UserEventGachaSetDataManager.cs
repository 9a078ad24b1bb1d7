using static Velto.GameState;

namespace Velto;

/// <summary>What the player has taken out of the boxes of event gachas.</summary>
public class UserEventGachaSetDataManager : AbsCachedDictionaryDataManager<string, IUserEventGachaSetData>
{
    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        user.OnUserGetEventGachaSetResponseDtoChanged += ClearCachedData;
        user.OnUserGetItemResponseDtoChanged += ClearCachedData;
        EventGachaPrizeDataManager.OnBoxesChanged(master, ClearCachedData);
    }

    protected override Dictionary<string, IUserEventGachaSetData> LoadData() =>
        ById<UserGetEventGachaSetListResponseData, IUserEventGachaSetData>(
            User.userGetEventGachaSet?.list,
            ConvertUserGetGachaListResponse,
            static set => set.EventGachaSetId
        );

    public UserEventGachaSetData? ConvertUserGetGachaListResponse(UserGetEventGachaSetListResponseData row)
    {
        if (Works.EventGachaSetDataManager.GetData(row.event_gacha_set_id) is not { } set)
            return null;
        var price = set.GachaSetData?.GachaList?.FirstOrDefault()?.GachaConsumption?.Consumptions?.FirstOrDefault();
        return new(set)
        {
            CurrentBoxIndex = row.current_box,
            EarnedPrizes =
            [
                .. (row.prizes ?? [])
                    .Select(static earned =>
                        Works.EventGachaPrizeGroupDataManager.GetData(earned.event_gacha_prize_id) is { } prize
                            ? new UserEventGachaPrizeData(prize) { Current = earned.count }
                            : null
                    )
                    .OfType<IUserEventGachaPrizeData>(),
            ],
            UserItem = Works.UserItemDataManager.GetData(price?.Item?.ItemId),
        };
    }
}
