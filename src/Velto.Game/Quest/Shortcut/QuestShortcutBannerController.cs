/*
 * Looks up banners by index in the last view model and decides what following one does to the
 * shortcut.
 */
namespace Velto;

/// <summary>Closes the shortcut for a banner, unless it leads to an event, which opens inside it.</summary>
public class QuestShortcutBannerController : QuestShortcutBannerControllerBase
{
    public QuestShortcutBannerViewModel? Banner => QuestShortcutBannerViewModelManager.Last;

    public IBannerData? GetBannerData(int listIndex) => Banner?.BannerDataList.GetSafeValue(listIndex);

    /// <summary>
    /// Without a view model the index falls back to 0 and the result is null.
    /// </summary>
    public IBannerData? GetCurrentBannerData() => GetBannerData(Banner?.BannerDataListIndex ?? 0);

    protected override void QuestShortcutBannerMoveNextContent(QuestShortcutBannerViewModel viewModel, IBannerData banner)
    {
        // The close event goes out before the banner is followed.
        if (GameState.Utility.BannerTypeStringToEnum(banner.Type) != BannerType.EVENT_SCHEDULE)
            Publish(new QuestShortcutEvent { type = ModalBehaviourType.CLOSE });
        Kernel.Container.Controller<BannerController>()!.Follow(banner);
    }
}
