namespace Velto;

/// <summary>Turns the banners while the shortcut is open.</summary>
public class QuestShortcutBannerView : QuestShortcutBannerViewBase
{
    [Scene]
    VeltoBanner _banner;

    public bool IsInit { get; private set; }

    /// <summary>Anew at each opening: what they lead to opens and closes.</summary>
    public void Init()
    {
        var banners = QuestShortcutBanner?.BannerDataList ?? [];
        IsInit = banners.Count > 0;
        if (!IsInit)
            return;
        StartRotation();
        _banner.Setup(banners.Count, banners, autoLotation: true, isLoop: true);
        _banner.OnTapBanner = () => ExecuteQuestShortcutBannerMoveNextContent(_banner.CurrentBannerData!);
    }

    public void StartRotation() => _banner.Show();

    public void StopRotation() => _banner.Hide();
}
