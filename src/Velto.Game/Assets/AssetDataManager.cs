using System.Reflection;
using Vessa;
using static Velto.GameState;

namespace Velto;

/// <summary>Knows which files the game wants to have before it needs them.</summary>
public class AssetDataManager : AbsDataManager
{
    const string REQUIRED = "required",
        FIRST = "first",
        ENDING = ".dat",
        EMBEDDED = "_embed";
    static readonly string[] Beginnings = ["ef/", "chain_sg", "charge_sg", "spsg", "se_"],
        Parts = ["bmb/", "m3r/", "texture/"];

    /// <summary>For the menus and the first battles.</summary>
    public List<string> GetPreloadAssets() =>
        Delivered([
            .. (Master.tip?.data ?? []).Select(TipPicture).OfType<string>(),
            .. (Master.chat_stamp?.data ?? []).Select(static row => File(row.chat_stamp_id)),
            .. (Master.map_world?.data ?? []).Select(static row => ABInfoResolver.GetMapBackgroundInfo(row.asset_id).assetBundleName),
            .. (Master.map_region?.data ?? []).Select(static row => ABInfoResolver.GetMapBackgroundInfo(row.asset_id).assetBundleName),
            .. (Master.map_city?.data ?? []).SelectMany(CityPictures),
            .. GetEmbededAssets<SEAudioDefine>(),
            .. GetEmbededAssets<MEAudioDefine>(),
            .. GetPreloadAssetBundleNames(),
            .. Flagged(REQUIRED),
        ]);

    /// <summary>For the first hour.</summary>
    public List<string> GetPreloadTutorialAssets() => Delivered([.. Flagged(FIRST)]);

    /// <summary>What effects, people, weapons and skills are made of.</summary>
    public string[] GetPreloadAssetBundleNames() =>
        Array.FindAll(
            VessaManager.Database.GetAllAssetBundleNames(),
            static name =>
                Array.Exists(Beginnings, begin => name.StartsWith(begin, StringComparison.Ordinal)) || Array.Exists(Parts, name.Contains)
        );

    /// <summary>The files of all sounds that a table names, but for those that come with the game itself.</summary>
    public List<string> GetEmbededAssets<T>() =>
        [
            .. typeof(T)
                .GetFields(BindingFlags.Public | BindingFlags.Static)
                .Select(static constant => constant.GetRawConstantValue())
                .OfType<string>()
                .Where(static name => !name.Contains(EMBEDDED))
                .Select(static name => name + ENDING),
        ];

    // The title waits for every file of the list. One that doesn't exist would keep the player out.
    static List<string> Delivered(List<string> wanted)
    {
        var known = VessaManager.Database.GetAllAssetBundleNames().ToHashSet();
        return wanted.FindAll(known.Contains);
    }

    static IEnumerable<string> Flagged(string flag) =>
        (Master.asset?.data ?? []).Where(row => row.flag == flag).Select(static row => File(row.asset_id));

    static string File(string name) => name.Contains(ENDING) ? name : name + ENDING;

    static string? TipPicture(TipMasterResponseData tip) =>
        !string.IsNullOrEmpty(tip.asset_id) ? File(tip.asset_id)
        : Works.CharacterDataManager.GetData(tip.character_id) is { } character
            ? ABInfoResolver.GetCharaFullIllustInfo(character.AssetId, 0)?.assetBundleName
        : null;

    static string[] CityPictures(MapCityMasterResponseData city) =>
        [ABInfoResolver.GetCityIconInfo(city.icon_id).assetBundleName, ABInfoResolver.GetQuestHeaderInfo(city.asset_id).assetBundleName];
}
