using Vessa;
using static Velto.GameState;

namespace Velto;

/// <summary>Knows which files the game wants to have before it needs them.</summary>
public class AssetDataManager : AbsDataManager
{
    const string REQUIRED = "required",
        FIRST = "first",
        ENDING = ".dat";
    static readonly string[] Beginnings = ["ef/", "chain_sg", "charge_sg", "spsg", "se_", "me_"],
        Parts = ["bmb/", "m3r/", "texture/"];

    /// <summary>For the menus and the first battles. Only what the delivery has.</summary>
    public List<string> GetPreloadAssets()
    {
        var known = VessaManager.Database.GetAllAssetBundleNames();
        var wanted = new HashSet<string>((Master.tip?.data ?? []).Select(TipPicture).OfType<string>());
        wanted.UnionWith((Master.chat_stamp?.data ?? []).Select(static row => File(row.chat_stamp_id)));
        wanted.UnionWith(
            (Master.map_world?.data ?? []).Select(static row => ABInfoResolver.GetMapBackgroundInfo(row.asset_id).assetBundleName)
        );
        wanted.UnionWith(
            (Master.map_region?.data ?? []).Select(static row => ABInfoResolver.GetMapBackgroundInfo(row.asset_id).assetBundleName)
        );
        foreach (var city in Master.map_city?.data ?? [])
        {
            wanted.Add(ABInfoResolver.GetCityIconInfo(city.icon_id).assetBundleName);
            wanted.Add(ABInfoResolver.GetQuestHeaderInfo(city.asset_id).assetBundleName);
        }
        wanted.UnionWith(Flagged(REQUIRED));
        return
        [
            .. known.Where(name =>
                wanted.Contains(name)
                || Array.Exists(Beginnings, begin => name.StartsWith(begin, StringComparison.Ordinal))
                || Array.Exists(Parts, name.Contains)
            ),
        ];
    }

    /// <summary>For the first hour.</summary>
    public List<string> GetPreloadTutorialAssets() => [.. VessaManager.Database.GetAllAssetBundleNames().Intersect(Flagged(FIRST))];

    static IEnumerable<string> Flagged(string flag) =>
        (Master.asset?.data ?? []).Where(row => row.flag == flag).Select(static row => File(row.asset_id));

    static string File(string name) => name.Contains(ENDING) ? name : name + ENDING;

    static string? TipPicture(TipMasterResponseData tip) =>
        !string.IsNullOrEmpty(tip.asset_id) ? File(tip.asset_id)
        : Works.CharacterDataManager.GetData(tip.character_id) is { } character
            ? ABInfoResolver.GetCharaFullIllustInfo(character.AssetId, 0)?.assetBundleName
        : null;
}
