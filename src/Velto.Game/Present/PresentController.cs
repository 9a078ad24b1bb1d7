namespace Velto;

/// <summary>Fetches the presents before the screen appears.</summary>
public class PresentController : PresentControllerBase
{
    public PresentViewModel? Present => PresentViewModelManager.Last;

    protected override async Routine OnLoadContent()
    {
        if (await Call((done, fail) => WorkManager.PresentWork.Init(done, fail, OnMissionComplete)))
            Present?.PresentListContent = CreateLists();
    }

    PresentListContentViewModel CreateLists()
    {
        var content = Kernel.Create<PresentListContentViewModel>()!;
        content.TermPresents = CreateList(PresentTab.TERM);
        content.NoneTermPresent = CreateList(PresentTab.NONE);
        content.CurrentListType = PresentTab.NONE;
        return content;
    }

    PresentListViewModel CreateList(PresentTab tab)
    {
        var list = Kernel.Create<PresentListViewModel>()!;
        list.TabType = tab;
        list.Show(WorkManager.PresentWork.GetLastLoadedPresentTabData(tab));
        return list;
    }

    protected override void ContentBack(ContentViewModel viewModel) => BackToHome();
}
