/*
 * Builds the names under which the asset delivery keeps its files, mostly as a pair: the file, and
 * the asset inside it. It only puts strings together; whether such a file exists is not looked up
 * here. Character and prop methods check the id first and log a bad one through Refuse or Missing
 * before they return null, so their callers must expect null. The pictures of screens use the id
 * as it comes. Names that lists ask for often are held in the Remembered tables, and the small
 * helpers Same, Named and InFolder decide how file and asset name relate.
 */
namespace Velto;

/// <summary>Names the file of the asset delivery in which a picture, model, motion or effect lies.</summary>
public static class ABInfoResolver
{
    public static readonly string CHARA_ASSET_ID_PREFIX = "chara_";

    // ---- characters

    /// <summary>Grander looks have ids of their own.</summary>
    public static string ConvertLimitBreakAssetId(string assetId, int limitBreak) =>
        limitBreak >= CharacterDefine.THRESHOLD_LIMIT_BREAK_LOOKS ? assetId.Replace("L00", "L01") : assetId;

    /// <summary>Only models of the highest rarity change; pictures change for all.</summary>
    public static string ConvertModelLimitBreakAssetId(string assetId, Rarity rarity, int limitBreak) =>
        rarity == Rarity.SSR ? ConvertLimitBreakAssetId(assetId, limitBreak) : assetId;

    /// <summary>
    /// An SSR id chara_x_L00 at or above the threshold gives chara/chara_x_L01.dat; below it, or
    /// with another rarity, the result is chara/chara_x_L00.dat. An id without L00 is not changed.
    /// </summary>
    public static string? GetCharaModelName(string? assetId, Rarity rarity, int limitBreak)
    {
        if (string.IsNullOrEmpty(assetId))
            return Refuse($"assetId : {assetId}");
        if (!IsCharaId(assetId))
            return Refuse($"invalid chara model assetId : {assetId}");
        return $"chara/{ConvertModelLimitBreakAssetId(assetId, rarity, limitBreak)}.dat";
    }

    /// <summary>
    /// Takes the id as it stands: no limit break is applied and the prefix is not checked, so the
    /// name leads to the look that the id itself states.
    /// </summary>
    public static string? GetFallbackCharaModelName(string? assetId) =>
        string.IsNullOrEmpty(assetId) ? Refuse("asset Id is Null or Empty") : $"chara/{assetId}.dat";

    public static LoadAssetBundleInfo? GetCharaFullIllustInfo(string? assetId, int limitBreak) =>
        CharaPicture(assetId, limitBreak, "_body_full", "illust");

    public static LoadAssetBundleInfo? GetCharaHalfIllustInfo(string? assetId, int limitBreak) =>
        CharaPicture(assetId, limitBreak, "_body_half", "illust");

    public static LoadAssetBundleInfo? GetCharaBustupThumbInfo(string? assetId, int limitBreak) =>
        CharaPicture(assetId, limitBreak, "_thumb_bust", "illust");

    public static LoadAssetBundleInfo? GetCharaFaceupThumbInfo(string? assetId, int limitBreak) =>
        CharaPicture(assetId, limitBreak, "_thumb_face", "thumb");

    /// <summary>
    /// Takes no limit break and passes 0, so the picture is the same however far the character has
    /// been raised.
    /// </summary>
    public static LoadAssetBundleInfo? GetCharaQuestThumbInfo(string? assetId) => CharaPicture(assetId, 0, "_thumb_reward", "quest thumb");

    /// <summary>
    /// The ending is part of the file name, while the kind only goes into the log message. Both
    /// checks come before the table is asked, so no refused id becomes a key in it.
    /// </summary>
    static LoadAssetBundleInfo? CharaPicture(string? assetId, int limitBreak, string ending, string kind)
    {
        if (string.IsNullOrEmpty(assetId))
            return Missing();
        if (!IsCharaId(assetId))
        {
            // Refuse returns a string, so its null can't be passed on directly as the info this
            // method returns.
            Refuse($"invalid chara {kind} assetId : {assetId}");
            return null;
        }
        return CharaPictures[(assetId, limitBreak, ending)];
    }

    // Lists ask for these whenever a cell comes into view.
    static readonly Remembered<(string Id, int LimitBreak, string Ending), LoadAssetBundleInfo> CharaPictures = new(static key =>
        InFolder("chara", ConvertLimitBreakAssetId(key.Id, key.LimitBreak) + key.Ending)
    );

    /// <summary>
    /// The folder follows from the id, so id and ending are enough as a key. The id a_sword_01 with
    /// _thumb gives sword/a_sword_01_thumb.dat.
    /// </summary>
    static readonly Remembered<(string Id, string Ending), LoadAssetBundleInfo> PropPictures = new(static key =>
        InFolder(_GetAssetCategoryName(key.Id), key.Id + key.Ending)
    );

    /// <summary>
    /// The key is the bare id; the ending is added when the entry is made.
    /// </summary>
    static readonly Remembered<string, LoadAssetBundleInfo> QuestThumbs = new(static id => Same(id + "_thumb"));

    /// <summary>
    /// The folder belongs to the file only. The asset inside goes by the bare name, without folder
    /// and .dat.
    /// </summary>
    static LoadAssetBundleInfo InFolder(string? folder, string name) => new($"{folder}/{name}.dat", name);

    /// <summary>
    /// Ordinal, so upper and lower case count and the culture of the device has no say.
    /// </summary>
    static bool IsCharaId(string assetId) => assetId.StartsWith(CHARA_ASSET_ID_PREFIX, StringComparison.Ordinal);

    // ---- weapons, armour and items: their ids name the folder in the second place

    public static string? GetPropCategoryName(string? assetId)
    {
        // Only the id is checked. The category may still be empty, as for a__b, whose second part
        // has no letters; PropModel tests for that itself.
        if (!string.IsNullOrEmpty(assetId))
            return _GetAssetCategoryName(assetId);
        Missing();
        return null;
    }

    /// <summary>
    /// Differs from GetItemModelName only in the log, where this message also carries the id.
    /// </summary>
    public static string? GetPropModelName(string? assetId) => PropModel(assetId, $"カテゴリーの文字列が空です : {assetId}");

    public static string? GetItemModelName(string? assetId) => PropModel(assetId, "カテゴリーの文字列が空です");

    public static LoadAssetBundleInfo? GetPropItemThumbInfo(string? assetId) => PropPicture(assetId, "_thumb");

    public static LoadAssetBundleInfo? GetPropDetailInfo(string? assetId) => PropPicture(assetId, "_detail");

    /// <summary>
    /// Needs an id that isn't null: a_sword_01 is split at the underscores and gives sword.
    /// </summary>
    static string? _GetAssetCategoryName(string assetId) => assetId.Split('_').GetSafeValue(1);

    static string? PropModel(string? assetId, string withoutCategory)
    {
        if (GetPropCategoryName(assetId) is { Length: > 0 } category)
            return $"{category}/{assetId}.dat";
        // For an empty id GetPropCategoryName has already logged the error, so only a missing
        // category is logged here. Otherwise one mistake would show up twice.
        return string.IsNullOrEmpty(assetId) ? null : Refuse(withoutCategory);
    }

    static LoadAssetBundleInfo? PropPicture(string? assetId, string ending) =>
        string.IsNullOrEmpty(assetId) ? Missing() : PropPictures[(assetId, ending)];

    // ---- stages, effects and motions

    public static LoadAssetBundleInfo? GetStageInfo(string? assetId) => string.IsNullOrEmpty(assetId) ? Missing() : Same(assetId);

    public static LoadAssetBundleInfo? GetPropertyABInfo(string? propertyInfoName)
    {
        if (string.IsNullOrEmpty(propertyInfoName))
        {
            Refuse("propertyInfoNameが空です");
            return null;
        }
        return new($"property/{propertyInfoName}_property.dat", propertyInfoName + "_property");
    }

    public static string GetEnhanceAnimationName() => "enhance/enhance.dat";

    /// <summary>
    /// Null passes through without a log entry, so a caller that has no effect need not check
    /// first.
    /// </summary>
    public static string? GetEffectName(string? assetId) => assetId is null ? null : $"ef/{assetId}.dat";

    /// <summary>
    /// No name simply means no file here: null comes back and nothing is logged, unlike with the
    /// ids of characters and props.
    /// </summary>
    public static string? GetSpsgName(string? assetName) => string.IsNullOrEmpty(assetName) ? null : $"spsg/{assetName}.dat";

    public static string? GetChainSgName(string? assetName) => string.IsNullOrEmpty(assetName) ? null : $"chain_sg/{assetName}.dat";

    public static string? GetChargeSgName(string? assetName) => string.IsNullOrEmpty(assetName) ? null : $"charge_sg/{assetName}.dat";

    /// <summary>The effect behind a name in a story script: FIRE_2 is ef_ad_fire_01, since scripts count from 1.</summary>
    public static string? GetADVCommandEffectName(string effectType)
    {
        // Compared before the name is put in lower case, so only the exact spelling NONE means no
        // effect.
        if (effectType == "NONE")
            return null;
        var name = effectType.ToLowerInvariant();
        var last = name.LastIndexOf('_');
        // Without an underscore the first variant is meant: SMOKE gives ef_ad_smoke_00, just as
        // SMOKE_1 does. FIRE_12 gives ef_ad_fire_11. What follows the last underscore must be a
        // number, or int.Parse throws.
        return last < 0 ? $"ef_ad_{name}_00" : $"ef_ad_{name[..name.IndexOf('_')]}_{int.Parse(name[(last + 1)..]) - 1:D2}";
    }

    /// <summary>
    /// Takes folder and ending off again, so chara/chara_x_L00.dat becomes chara_x_L00. Null stays
    /// null.
    /// </summary>
    public static string? GetAssetNameFromABName(string? abName) => Path.GetFileName(abName)?.Replace(".dat", "");

    /// <summary>The file with all motions of a skeleton and, for humanoids, of a kind of weapon.</summary>
    public static string GetAnimationClipsName(string clipName)
    {
        // The second part names the skeleton, so the clip name needs at least one underscore. The
        // third part, the kind of weapon, is read only for humanoids, and other clip names can do
        // without it.
        var parts = clipName.Split('_');
        var skeleton = parts[1];
        return CharacterDefine.IsHumanoidSkeleton(skeleton)
            ? $"mot_{CharacterAssetUtility.ConvertSkeletonGiantToHuman(skeleton)}_{parts[2]}_clips.dat"
            : $"mot_{skeleton}_clips.dat";
    }

    public static LoadAssetBundleInfo _GetCharaAnimatorInfo(string assetName) => new($"animator/{assetName}.dat", assetName);

    // ---- pictures of screens

    public static LoadAssetBundleInfo GetMapBackgroundInfo(string assetId) => Same(assetId + "_map");

    public static LoadAssetBundleInfo GetMapRegionOpenInfo(string assetId) => Same(assetId + "_open");

    public static LoadAssetBundleInfo GetCityIconInfo(string assetId) => Same(assetId + "_icon");

    public static LoadAssetBundleInfo GetQuestHeaderInfo(string assetId) => Same(assetId + "_header");

    public static LoadAssetBundleInfo GetQuestThumbInfo(string assetId) => QuestThumbs[assetId];

    /// <summary>
    /// Has the same ending as GetEventListCellInfo, so one id gives the same file in both.
    /// </summary>
    public static LoadAssetBundleInfo GetQuestListBgInfo(string assetId) => Same(assetId + "_list");

    public static LoadAssetBundleInfo GetEventHeaderInfo(string assetId) => Same(assetId + "_top_header");

    public static LoadAssetBundleInfo GetEventTitleInfo(string assetId) => Same(assetId + "_top_title");

    public static LoadAssetBundleInfo GetEventListCellInfo(string assetId) => Same(assetId + "_list");

    public static LoadAssetBundleInfo GetCollectiveBoss(string assetId) => Same(assetId + "_top_boss_thumb");

    public static LoadAssetBundleInfo GetHuntBGPolygon() => Same("hunt_bg_polygon");

    public static LoadAssetBundleInfo GetHuntBGSplash() => Same("hunt_bg_splash");

    public static LoadAssetBundleInfo GetHuntLogo() => Same("hunt_logo");

    /// <summary>
    /// The ending is in the file name only and the asset keeps the bare name, so Same would not do
    /// here.
    /// </summary>
    public static LoadAssetBundleInfo GetLabyrintMapBG(string assetName) => new(assetName + "_labyrinth_map_bg.dat", assetName);

    public static LoadAssetBundleInfo GetTipsImageInfo(string tipsId) => Same(tipsId);

    public static LoadAssetBundleInfo GetEmblemInfo(string assetId) => Same(assetId);

    public static LoadAssetBundleInfo GetGuildBGInfo() => Same("guild_top_bg");

    public static LoadAssetBundleInfo GetGuildWarpMaterialInfo(string assetId) => Same($"material_{assetId}_thumb");

    public static LoadAssetBundleInfo GetBannerInfo(string assetId) => Named(assetId);

    /// <summary>
    /// Gives the file name alone, without the name of an asset, unlike GetBannerInfo.
    /// </summary>
    public static string GetLogincampaignBannerInfo(string assetId) => assetId + "_banner.dat";

    public static LoadAssetBundleInfo GetEndGachaBannerInfo() => Same("gacha_end_main");

    public static LoadAssetBundleInfo GetSpecialTicketGachaBannerInfo() => Same("gacha_special_ticket_main");

    public static LoadAssetBundleInfo GetGachaDetailBannerInfo(string assetId) => Named("gacha_" + assetId);

    public static LoadAssetBundleInfo GetGachaFeatureImageInfo(string assetId) => Named(assetId);

    public static LoadAssetBundleInfo GetStampInfo(string assetId) => Named(assetId);

    public static LoadAssetBundleInfo GetHomeChallengeMissionBtnImage(string challengeGroupId) =>
        Named("btn_home_challenge_" + challengeGroupId);

    public static LoadAssetBundleInfo GetHomeBackground(string assetId) => Same(assetId);

    public static LoadAssetBundleInfo GetHomeEventScheduleImageInfo(string assetId) => Same(assetId);

    /// <summary>
    /// The asset has exactly the name of the file without .dat; a folder in the name would stay in
    /// both.
    /// </summary>
    static LoadAssetBundleInfo Same(string name) => new(name + ".dat", name);

    /// <summary>
    /// For ids that may contain a folder: a/b gives the file a/b.dat and the asset b. The ending is
    /// added before it is cut off, so that an id with a dot, such as b.c, keeps its last part.
    /// </summary>
    static LoadAssetBundleInfo Named(string name) => new(name + ".dat", Path.GetFileNameWithoutExtension(name + ".dat"));

    /// <summary>
    /// Typed as an info so that it fits into the conditional expressions above; the value is null
    /// in every case.
    /// </summary>
    static LoadAssetBundleInfo? Missing()
    {
        Refuse("assetIdが空です");
        return null;
    }

    /// <summary>
    /// Logs and returns null in one expression, for the methods that return a name.
    /// </summary>
    static string? Refuse(string why)
    {
        Log.Error(why);
        return null;
    }
}
