namespace Velto;

/// <summary>Finds the screen behind a content.</summary>
public static class OutGameUtils
{
    /// <summary>The class of its view model. What has no screen of its own opens the items.</summary>
    public static Type ConvertOutGameContentType(OutGameContentsType content)
    {
        var name = content switch
        {
            OutGameContentsType.Quest => "Map", // quests are chosen on the map
            OutGameContentsType.Enhance => "WeaponEnhance",
            OutGameContentsType.GachaTop => "GachaDetail",
            OutGameContentsType.WeaponLimitBreak => "WeaponLimitbreak",
            OutGameContentsType.WeaponDissolve => "WeaponDissolveSelect",
            OutGameContentsType.WeaponLiberate => "WeaponLiberateSelect",
            OutGameContentsType.Trophy => "TrophyTop",
            _ => content.ToString(),
        };
        var type = typeof(OutGameUtils).Assembly.GetType($"Velto.{name}ViewModel");
        return typeof(ContentViewModel).IsAssignableFrom(type) ? type! : typeof(ItemViewModel);
    }
}
