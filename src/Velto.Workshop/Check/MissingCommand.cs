using Velto.Content;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Tells those who make pictures, models and sounds what the game's data asks for and nobody makes yet.</summary>
sealed class MissingCommand : Command
{
    const int VOICE_LINES = 91;

    public override string Name => "missing";
    public override string Help => "count the assets that nobody makes yet; with a word of a kind, name them";

    public override int Run(string[] args)
    {
        foreach (var kind in Wanted(GameData.Load(GameDataFolder.Of(""))).Distinct().GroupBy(static asset => asset.Kind))
        {
            var missing = kind.Select(static asset => asset.File.Replace(".dat", "")).Where(static path => Catalogue.Find(path) is null).ToArray();
            if (args.Length == 0) Console.WriteLine($"{missing.Length,5} of {kind.Count(),5} {kind.Key}");
            else if (kind.Key.Contains(args[0])) foreach (var path in missing) Console.WriteLine(path);
        }
        return 0;
    }

    public static IEnumerable<(string Kind, string File)> Wanted(GameData data) => Asked(data).Where(static asset => asset.File is not (null or "")).Select(static asset => (asset.Kind, asset.File!));

    static IEnumerable<(string Kind, string? File)> Asked(GameData data)
    {
        foreach (var row in data.All<CharacterMasterResponseData>())
        {
            foreach (var looks in new[] { 0, CharacterDefine.THRESHOLD_LIMIT_BREAK_LOOKS })
            {
                yield return ("models of people", ABInfoResolver.GetCharaModelName(row.asset_id, row.rarity == "ssr" ? Rarity.SSR : Rarity.N, looks));
                yield return ("portraits", ABInfoResolver.GetCharaFullIllustInfo(row.asset_id, looks)?.assetBundleName);
                yield return ("portraits", ABInfoResolver.GetCharaHalfIllustInfo(row.asset_id, looks)?.assetBundleName);
                yield return ("portraits", ABInfoResolver.GetCharaBustupThumbInfo(row.asset_id, looks)?.assetBundleName);
                yield return ("portraits", ABInfoResolver.GetCharaFaceupThumbInfo(row.asset_id, looks)?.assetBundleName);
            }
            for (var line = 1; line <= VOICE_LINES; line++) yield return ("voices", $"{row.voice_id}_{line}");
        }
        foreach (var row in data.All<EnemyMasterResponseData>())
        {
            yield return ("models of enemies", ABInfoResolver.GetCharaModelName(row.asset_id, Rarity.NONE, 0));
            yield return ("portraits", ABInfoResolver.GetCharaBustupThumbInfo(row.asset_id, 0)?.assetBundleName);
        }
        foreach (var row in data.All<NpcMasterResponseData>())
        {
            yield return ("models of people", ABInfoResolver.GetCharaModelName(row.asset_id, Rarity.NONE, 0));
            yield return ("portraits", ABInfoResolver.GetCharaFaceupThumbInfo(row.asset_id, 0)?.assetBundleName);
        }
        foreach (var row in data.All<WeaponMasterResponseData>())
        {
            yield return ("models of weapons", ABInfoResolver.GetPropModelName(row.asset_id));
            yield return ("pictures of weapons", ABInfoResolver.GetPropItemThumbInfo(row.asset_id)?.assetBundleName);
        }
        foreach (var id in data.All<ItemMasterResponseData>().Select(static row => row.asset_id).Concat(data.All<ShopItemMasterResponseData>().Select(static row => row.asset_id)))
            yield return ("pictures of items", ABInfoResolver.GetPropItemThumbInfo(id)?.assetBundleName);
        foreach (var row in data.All<QuestMasterResponseData>())
        {
            if (row.field_id is { Length: > 0 } stage) yield return ("stages", ABInfoResolver.GetStageInfo(stage)?.assetBundleName);
            yield return ("music", row.bgm_id);
            if (row.asset_id is { Length: > 0 } picture) yield return ("pictures of quests", ABInfoResolver.GetQuestThumbInfo(picture).assetBundleName);
        }
        foreach (var row in data.All<MapWorldMasterResponseData>()) yield return ("maps", ABInfoResolver.GetMapBackgroundInfo(row.asset_id).assetBundleName);
        foreach (var row in data.All<MapRegionMasterResponseData>())
        {
            yield return ("maps", ABInfoResolver.GetMapBackgroundInfo(row.asset_id).assetBundleName);
            yield return ("maps", ABInfoResolver.GetMapRegionOpenInfo(row.asset_id).assetBundleName);
        }
        foreach (var row in data.All<MapCityMasterResponseData>())
        {
            yield return ("maps", ABInfoResolver.GetCityIconInfo(row.icon_id).assetBundleName);
            yield return ("pictures of quests", ABInfoResolver.GetQuestHeaderInfo(row.asset_id).assetBundleName);
        }
        foreach (var row in data.All<EventScheduleMasterResponseData>())
        {
            yield return ("pictures of events", ABInfoResolver.GetEventListCellInfo(row.asset_id).assetBundleName);
            yield return ("pictures of events", ABInfoResolver.GetEventHeaderInfo(row.asset_id).assetBundleName);
            yield return ("pictures of events", ABInfoResolver.GetEventTitleInfo(row.asset_id).assetBundleName);
        }
        foreach (var row in data.All<GachaSetMasterResponseData>()) yield return ("banners", ABInfoResolver.GetGachaDetailBannerInfo(row.gacha_set_id).assetBundleName);
        foreach (var row in data.All<GachaSetMasterResponseData>()) yield return ("banners", ABInfoResolver.GetGachaFeatureImageInfo(row.feature_image_id).assetBundleName);
        foreach (var row in data.All<EventScheduleMasterResponseData>()) if (row.feature_home_asset_id is { Length: > 0 } picture) yield return ("banners", ABInfoResolver.GetHomeEventScheduleImageInfo(picture).assetBundleName);
        foreach (var row in data.All<QuestTopRow>()) yield return ("pictures of quests", ABInfoResolver.GetBannerInfo(row.asset_id).assetBundleName);
        foreach (var row in data.All<BannerRow>()) yield return ("banners", ABInfoResolver.GetBannerInfo(row.asset_id).assetBundleName);
        foreach (var row in data.All<LoginCampaignMasterResponseData>()) yield return ("banners", ABInfoResolver.GetLogincampaignBannerInfo(row.asset_id));
        foreach (var row in data.All<ChatStampMasterResponseData>()) yield return ("stamps", ABInfoResolver.GetStampInfo(row.chat_stamp_id).assetBundleName);
        foreach (var row in data.All<EmblemMasterResponseData>()) yield return ("emblems", ABInfoResolver.GetEmblemInfo(row.asset_id).assetBundleName);
        foreach (var id in TutorialTipsDefine.deck_edit.Concat(StandInSteps.All.Keys.Select(StandInPage.PictureOf))) yield return ("pictures of the tutorial", id);
        foreach (var ending in (string[])[".webp", ".ogg"]) yield return ("movies", Path.ChangeExtension(new Uri(TutorialMovieDefine.PV_PATH).AbsolutePath[1..], ending));
        foreach (var row in data.All<TipMasterResponseData>()) yield return ("tips", row.asset_id);
        foreach (var row in data.All<SkillEnemyMasterResponseData>()) yield return ("effects", ABInfoResolver.GetEffectName(row.effect_asset_id));
    }
}
