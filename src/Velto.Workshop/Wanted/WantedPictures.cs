using Velto.Server;
using static Velto.ABInfoResolver;

namespace Velto.Workshop;

/// <summary>The pictures of maps, quests, events, draws, guilds and home.</summary>
sealed class WantedPictures : IWants
{
    public IEnumerable<Want> Of(GameData data) =>
        [
            .. Want.ByRows<MapWorldMasterResponseData>(data, static row => [GetMapBackgroundInfo(row.asset_id)]),
            .. Want.ByRows<MapRegionMasterResponseData>(
                data,
                static row => [GetMapBackgroundInfo(row.asset_id), GetMapRegionOpenInfo(row.asset_id)]
            ),
            .. Want.ByRows<MapCityMasterResponseData>(data, static row => [GetCityIconInfo(row.icon_id), GetQuestHeaderInfo(row.asset_id)]),
            .. Want.ByRows<QuestMasterResponseData>(
                data,
                static row => [If(row.asset_id, GetQuestThumbInfo), row.category == "labyrinth" ? GetLabyrintMapBG(row.field_id) : null]
            ),
            .. Want.ByRows<QuestGroupMasterResponseData>(
                data,
                static row =>
                    row.type != "event"
                        ? []
                        :
                        [
                            If(row.asset_id, GetQuestHeaderInfo),
                            row.quests.Any(static child => child.category == "quest_group") ? If(row.asset_id, GetQuestListBgInfo) : null,
                        ]
            ),
            .. Want.ByRows<LabyrinthQuestSettingMasterResponseData>(data, static row => [If(row.asset_id, GetQuestThumbInfo)]),
            .. Want.ByRows<EventScheduleMasterResponseData>(
                data,
                static row =>
                    [
                        GetEventListCellInfo(row.asset_id),
                        GetEventHeaderInfo(row.asset_id),
                        GetEventTitleInfo(row.asset_id),
                        If(row.feature_home_asset_id, GetHomeEventScheduleImageInfo),
                        row.event_type == "collective" ? GetCollectiveBoss(row.event_schedule_id) : null,
                    ]
            ),
            .. Want.ByRows<GachaSetMasterResponseData>(
                data,
                static row => [GetGachaDetailBannerInfo(row.gacha_set_id), If(row.feature_image_id, GetGachaFeatureImageInfo)]
            ),
            .. Want.ByRows<StepGachaSetGroupMasterResponseData>(data, static row => [If(row.feature_image_id, GetGachaFeatureImageInfo)]),
            .. Want.ByRows<QuestTopRow>(data, static row => [GetBannerInfo(row.asset_id)]),
            .. Want.ByRows<BannerRow>(data, static row => [GetBannerInfo(row.asset_id)]),
            .. Want.ByRows<LoginCampaignMasterResponseData>(data, static row => [GetLogincampaignBannerInfo(row.asset_id)]),
            .. Want.ByRows<MissionGroupMasterResponseData>(
                data,
                static row => [row.type == "challenge" ? GetHomeChallengeMissionBtnImage(row.mission_group_id) : null]
            ),
            .. Want.ByRows<ChatStampMasterResponseData>(data, static row => [GetStampInfo(row.chat_stamp_id)]),
            .. Want.ByRows<EmblemMasterResponseData>(data, static row => [GetEmblemInfo(row.asset_id)]),
            .. Want.ByRows<TipMasterResponseData>(
                data,
                static row => string.IsNullOrEmpty(row.asset_id) ? [] : [row.asset_id, GetTipsImageInfo(row.tip_id)]
            ),
            .. Want.ByRows<AssetMasterResponseData>(data, static row => [row.asset_id]),
            .. Want.Always([
                GetHuntBGPolygon(),
                GetHuntBGSplash(),
                GetHuntLogo(),
                GetGuildBGInfo(),
                GetEndGachaBannerInfo(),
                GetSpecialTicketGachaBannerInfo(),
                GetHomeBackground(VeltoConfig.HOME_BACKGROUND_ASSET),
                GetQuestHeaderInfo("quest_chara"),
                "quest_sc_default_event",
                "quest_sc_hunt_0",
                "Default/adv_bg2d_default",
                TitleView.CAST,
            ]),
        ];

    static LoadAssetBundleInfo? If(string? id, Func<string, LoadAssetBundleInfo> name) => string.IsNullOrEmpty(id) ? null : name(id);
}
