namespace Velto;

/// <summary>Turns the banners while the shortcut is open.</summary>
public class QuestShortcutBannerView : QuestShortcutBannerViewBase
{
    [Scene]
    VeltoBanner _banner;

    public bool IsInit { get; private set; }

    /// <summary>Without banners it waits for a later opening, which may bring some.</summary>
    public void Init()
    {
        if (IsInit || QuestShortcutBanner?.BannerDataList is not { Count: > 0 } banners)
            return;
        IsInit = true;
        _banner.Object.Active = true;
        _banner.Setup(banners.Count, banners, autoLotation: true, isLoop: true);
        _banner.OnTapBanner = () => ExecuteQuestShortcutBannerMoveNextContent(_banner.CurrentBannerData!);
    }

    public void StartRotation() => _banner.Show();

    public void StopRotation() => _banner.Hide();
}
