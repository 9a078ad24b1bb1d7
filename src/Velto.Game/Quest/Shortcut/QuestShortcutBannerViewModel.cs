/*
 * Holds the banner list and the index of the current banner, which QuestShortcutBannerController
 * reads, and a command that takes the chosen banner.
 */
namespace Velto;

/// <summary>The banners below the buttons of the shortcut.</summary>
[Family(Loader = "QuestShortcut", Order = 2)]
public partial class QuestShortcutBannerViewModel : ViewModel
{
    public partial List<IBannerData>? BannerDataList { get; set; }
    public partial OutGameContentsType ContentType { get; set; }
    public partial int BannerDataListIndex { get; set; }

    [Command]
    public partial void ExecuteQuestShortcutBannerMoveNextContent(IBannerData arg);
}
