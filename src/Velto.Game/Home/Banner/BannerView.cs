namespace Velto;

/// <summary>The banners of the home screen.</summary>
public class BannerView : BannerViewBase
{
    [Scene]
    VeltoBanner _banner;

    public void Setup()
    {
        if (Banner?.BannerDataList is not { Count: > 0 } banners)
            return;
        _banner.Setup(banners.Count, banners, autoLotation: true, isLoop: true);
        _banner.OnTapBanner = () =>
        {
            if (_banner.CurrentBannerData is { } banner)
                ExecuteMoveNextContent(banner);
        };
    }

    public void ShowBanner()
    {
        if (Banner?.BannerDataList is { Count: > 0 })
            _banner.Show();
        else
            _banner.Hide();
    }

    public void HideBanner() => _banner.Hide();
}
