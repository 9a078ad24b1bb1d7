namespace Velto;

/// <summary>Leads from the growth menu to its screens, and tells which of them a quest still keeps closed.</summary>
public class CultivationMenuController : CultivationMenuControllerBase
{
    static ModuleLockWork Locks => WorkManager.ModuleLockWork;

    protected override Routine OnLoadContent()
    {
        Locks.Init();
        return Routine.Done;
    }

    protected override void ChangeCultivationContent(CultivationMenuViewModel viewModel, OutGameContentsType arg)
    {
        Publish(new ContentChangeEvent { content = arg, loadingType = LoadingType.DOWNLOAD });
        this.PublishHideHeaderEvent();
    }

    protected override void IsLocked(CultivationMenuViewModel viewModel, ModuleLockCheckData arg) =>
        arg.onValidate?.Invoke(Locks.IsLocked(arg.module));

    protected override void GetRelationalChapter(CultivationMenuViewModel viewModel, ModuleLockRelationChapterGetData arg) =>
        arg.onValidate?.Invoke(Locks.GetTargetChapter(arg.module));

    protected override void ContentBack(ContentViewModel viewModel) => BackToHome();
}
