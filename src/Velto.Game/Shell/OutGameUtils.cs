namespace Velto;

/// <summary>Finds the screen behind a content.</summary>
public static class OutGameUtils
{
    /// <summary>The class of its view model; the item screen stands in for a content without one.</summary>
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
            OutGameContentsType.None or OutGameContentsType.Chat => "Item",
            _ => content.ToString(),
        };
        return ScreenOf(name) ?? ScreenOf("Item") ?? typeof(LaterViewModel);
        static Type? ScreenOf(string name) => typeof(OutGameUtils).Assembly.GetType($"Velto.{name}ViewModel");
    }
}
