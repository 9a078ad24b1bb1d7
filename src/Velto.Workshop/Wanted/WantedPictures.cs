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
                row => row.type != "event" ? [] : [If(row.asset_id, IsNested(data, row) ? GetQuestListBgInfo : GetQuestHeaderInfo)]
            ),
            .. Want.ByRows<LabyrinthQuestSettingMasterResponseData>(
                data,
                static row => [If(row.asset_id, static id => GetCharaHalfIllustInfo(id, 0)!)]
            ),
            .. Want.ByRows<EventScheduleMasterResponseData>(
                data,
                static row =>
                    [
                        GetEventListCellInfo(row.asset_id),
                        HasPage(row) ? GetEventHeaderInfo(row.asset_id) : null,
                        HasPage(row) ? GetEventTitleInfo(row.asset_id) : null,
                        If(row.feature_home_asset_id, GetHomeEventScheduleImageInfo),
                        row.event_type == "collective" ? GetCollectiveBoss(row.event_schedule_id) : null,
                    ]
            ),
            .. Want.ByRows<GachaSetMasterResponseData>(
                data,
                // The steps and boxes of a group share its banner.
                static row =>
                    [
                        row.point_type is "step" or "event" ? null : GetGachaDetailBannerInfo(row.gacha_set_id),
                        If(row.feature_image_id, GetGachaFeatureImageInfo),
                    ]
            ),
            .. Want.ByRows<StepGachaSetGroupMasterResponseData>(
                data,
                static row => [GetGachaDetailBannerInfo(row.step_gacha_set_group_id), If(row.feature_image_id, GetGachaFeatureImageInfo)]
            ),
            .. Want.ByRows<EventGachaSetGroupMasterResponseData>(
                data,
                static row => [GetGachaDetailBannerInfo(row.event_gacha_set_group_id)]
            ),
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
                GetQuestHeaderInfo(VeltoConfig.QUEST_CHARACTER_HEADER),
                GetQuestHeaderInfo(VeltoConfig.QUEST_DAY_OF_WEEK_HEADER),
                "quest_sc_default_event",
                "quest_sc_hunt_0",
                "Default/adv_bg2d_default",
                TitleView.CAST,
                LoadingRunner.PICTURE,
            ]),
        ];

    // These open straight into their quests.
    static bool HasPage(EventScheduleMasterResponseData schedule) => schedule.event_type is not ("extra" or "special" or "guerrilla");

    // It is then a row in the list of the other group, not a page.
    static bool IsNested(GameData data, QuestGroupMasterResponseData group) =>
        data.All<QuestGroupMasterResponseData>().Any(outer => outer.quests.Any(child => child.id == group.quest_group_id));

    static LoadAssetBundleInfo? If(string? id, Func<string, LoadAssetBundleInfo> name) => string.IsNullOrEmpty(id) ? null : name(id);
}
