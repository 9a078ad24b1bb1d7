namespace Velto;

/// <summary>The menu of all ways to make weapons and characters stronger.</summary>
[Family(Loader = "CultivationMenu", Order = 1)]
public partial class CultivationMenuViewModel : ContentViewModel
{
    [Command]
    public partial void ExecuteChangeCultivationContent(OutGameContentsType arg);

    [Command]
    public partial void ExecuteIsLocked(ModuleLockCheckData arg);

    [Command]
    public partial void ExecuteGetRelationalChapter(ModuleLockRelationChapterGetData arg);
}
