using static Velto.GameState;

namespace Velto;

/// <summary>Knows what to download before it is needed.</summary>
public class TitleWork : BaseWork
{
    [Spare]
    public void Init() { }

    public List<string> GetPreloadAssets() => Works.AssetDataManager.GetPreloadAssets();

    public List<string> GetPreloadTutorialAssets() => Works.AssetDataManager.GetPreloadTutorialAssets();

    /// <summary>Pictures of the characters who give tips on the home screen.</summary>
    public List<string> GetHomeCharaTipsAssets() =>
        [
            .. Works
                .TipsDataManager.GetTipsByTipsCategory(TipsCategory.HOME)
                .Where(static tip => tip.CharacterData is not null)
                .Select(static tip => ABInfoResolver.GetCharaFullIllustInfo(tip.CharacterData!.AssetId, 0)?.assetBundleName)
                .OfType<string>(),
        ];
}
