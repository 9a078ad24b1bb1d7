namespace Velto;

/// <summary>Makes a banner of the server's record.</summary>
public class BannerDtoConverter
{
    public BannerData? ConvertBannerListListResponse(BannerListListResponseData? response) =>
        response is null
            ? null
            : new()
            {
                BannerId = response.banner_id,
                AssetId = response.asset_id,
                Order = response.order,
                Title = response.title,
                Type = response.type,
                NoticeId = response.notice_id,
                QuestId = response.quest_id,
                EventId = response.event_id,
                GachaId = response.gacha_id,
                StepGachaSetGroupId = response.step_gacha_set_group_id,
                EventScheduleId = response.event_schedule_id,
                ExchangeId = response.exchange_id,
                TrophyId = response.mission_id,
                Url = response.url,
                Discount = response.discount,
            };
}
